/*
 * Drops, stacks, holds and squeezes bodies in a tray and checks the simulation through ray and box
 * queries, positions and velocities. The Host is a field, so it exists before the constructor
 * builds the tray into its scene. Step advances the simulation, by whole seconds or by single
 * fixed steps where the exact moment matters. Loops that repeat a scene destroy their bodies at
 * the end of each round, so the next one starts without them.
 */
namespace Vantrel.Engine.Tests.Simulation;

public sealed class PhysicsTests : IDisposable
{
    private readonly Host _host = Host.Headless(new HeadlessOptions());

    public PhysicsTests() => Tray.Build();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Casts straight down from a height of 28 and returns the node that is hit, or null if there
    /// is none.
    /// </summary>
    private static Node? Under(float x, float z = 0) => Physics.Ray(new Ray(new Vector3(x, 28, z), -Vector3.UnitY))?.Node;

    [Fact]
    public void Queries_see_a_node_in_the_call_that_moved_scaled_or_hid_it()
    {
        // No step is taken in this test, so each query has to reflect the change made just before
        // it.
        var crate = Tray.Crate(new Vector3(0, 3, 0));
        Assert.Same(crate.Node, Under(0));

        crate.Node.Position = new Vector3(2, 3, 0);
        // Doubled in size at x = 2, the crate spans 1 to 3, so a ray at 2.9 hits it and its upper
        // corner is (3, 4, 1).
        crate.Node.LocalScale = new Vector3(2);
        Assert.Same(crate.Node, Under(2.9f));
        Assert.NotSame(crate.Node, Under(0));
        Assert.Equal(new Vector3(3, 4, 1), crate.Node.Require<Collider>().Bounds.Max);
        // The second argument holds half sizes: this box ends at x = 1.1 and overlaps the crate by
        // 0.1. At its former size the crate would begin at 1.5 and be missed.
        Assert.Single(Physics.OverlapBox(new Vector3(0.6f, 3, 0), new Vector3(0.5f), Quaternion.Identity));

        crate.Collisions = false;
        Assert.NotSame(crate.Node, Under(2));
        crate.Collisions = true;
        crate.Node.SetActive(false);
        Assert.Empty(Physics.OverlapBox(crate.Node.Position, Vector3.One, Quaternion.Identity));
        crate.Node.SetActive(true);
        Assert.Same(crate.Node, Under(2));
    }

    [Theory]
    [InlineData("collected")]
    [InlineData("carried off")]
    [InlineData("destroyed")]
    public void A_sleeping_body_falls_when_the_one_below_it_leaves(string how)
    {
        var (lower, upper) = (Tray.Crate(new Vector3(0, 0.5f, 0)), Tray.Crate(new Vector3(0, 1.5f, 0)));
        _host.Step(2);
        Assert.True(upper.IsSleeping);

        // Held in place, the lower crate stays a support, so in the last two cases the upper one
        // has another second to rest on it before the support goes.
        lower.Kinematic = true;
        if (how == "collected")
            lower.Collisions = false;
        _host.Step(1);
        if (how == "carried off")
            lower.Node.Position = new Vector3(3, 5, 0);
        if (how == "destroyed")
            lower.Node.Destroy();
        _host.Step(1);

        // The upper crate has taken the place of the lower: its centre is half its height above
        // the floor.
        Assert.Equal(0.5, upper.Node.Position.Y, tolerance: 0.05);
    }

    [Theory]
    [InlineData("carried off")]
    [InlineData("destroyed")]
    public void A_body_also_falls_if_the_one_below_it_leaves_just_as_it_falls_asleep(string how)
    {
        // It falls asleep within these steps, so they are tried one by one.
        for (var steps = 8; steps < 18; steps++)
        {
            var (lower, upper) = (Tray.Crate(new Vector3(0, 0.5f, 0)), Tray.Crate(new Vector3(0, 1.5f, 0)));
            for (var step = 0; step < steps; step++)
                _host.Step(Clock.FixedStep);
            if (how == "carried off")
                lower.Node.Position = new Vector3(3, 0.5f, 0);
            else
                lower.Node.Destroy();
            _host.Step(1);
            Assert.Equal(0.5, upper.Node.Position.Y, tolerance: 0.05);
            // For "destroyed" this is the second Destroy of the same node, which has to pass
            // without an error.
            lower.Node.Destroy();
            upper.Node.Destroy();
        }
    }

    [Fact]
    public void Two_items_that_were_driven_through_each_other_come_to_rest_and_nearly_always_apart()
    {
        var tangled = 0;
        for (var pair = 0; pair < 40; pair++)
        {
            // Both rods start around the same point, at most 0.2 apart, with random rotations, so
            // they overlap from the outset.
            Body[] rods = [Tray.Rod(Rng.Rotation(), Vector3.UnitY), Tray.Rod(Rng.Rotation(), Vector3.UnitY + Rng.InUnitSphere() * 0.2f)];
            _host.Step(4);
            Assert.True(Physics.IsAtRest);
            var (first, second) = (rods[0].Node, rods[1].Node);
            // The box is turned with the first rod and stays close to its middle, so it finds the
            // second one when they are stuck in each other, not when they merely lie side by side.
            var insideTheFirst = Physics.OverlapBox(first.Position, new Vector3(0.7f, 0.1f, 0.4f), first.Rotation);
            if (insideTheFirst.Exists(collider => collider.Node == second))
                tangled++;
            first.Destroy();
            second.Destroy();
        }

        // Up to 4 of the 40 pairs, or 10 percent, may stay tangled, since the rotations are
        // random.
        Assert.InRange(tangled, 0, 4);
    }

    [Fact]
    public void A_force_acts_in_the_next_step_only_and_wakes_the_body()
    {
        var crate = Tray.Crate(new Vector3(0, 0.5f, 0));
        _host.Step(2);

        crate.AddForce(new Vector3(0, 400, 0));
        // A single step turns 400 into a speed of about 8. Were the force kept for later steps,
        // the crate would rise far beyond the height checked below.
        _host.Step(Clock.FixedStep);
        Assert.Equal(8, crate.Velocity.Y, tolerance: 0.4);
        _host.Step(0.55);
        // A throw at speed v rises v * v / (2g), here 64 / (2g) above the starting height of 0.5;
        // Gravity enters as a positive number.
        Assert.Equal(0.5 + 8 * 8 / (2 * Physics.Gravity), crate.Node.Position.Y, tolerance: 0.2);
    }

    [Fact]
    public void A_body_that_is_stopped_in_flight_is_felt_where_it_is_seen_and_falls_again_when_it_is_let_go()
    {
        // Jitter2 falls asleep over a body that was held for a second, so the steps round that are tried one by one.
        for (var steps = 48; steps <= 54; steps++)
        {
            var crate = Tray.Crate(new Vector3(0, 5, 0));
            crate.Velocity = new Vector3(3, 0, 0);
            _host.Step(0.1);
            // Stopped in mid-air while moving sideways, so the ray below must find the body at the
            // place its node shows, not where it started.
            crate.Kinematic = true;
            for (var step = 0; step < steps; step++)
                _host.Step(Clock.FixedStep);
            var place = crate.Node.Position;
            Assert.Same(crate.Node, Under(place.X));

            crate.Kinematic = false;
            _host.Step(0.5);
            // A body still asleep after its release would have dropped by 0.
            Assert.InRange(place.Y - crate.Node.Position.Y, 1, 2);
            crate.Node.Destroy();
        }
    }

    [Fact]
    public void A_ball_that_is_squeezed_under_a_held_body_for_long_is_not_shot_away()
    {
        for (var turn = 0f; turn < 1.5f; turn += 0.3f)
        {
            var ball = Tray.Ball(new Vector3(0, 0.5f, 0));
            var held = Tray.Crate(new Vector3(0.3f, 1.2f, 0));
            // The pitch of 1.35 radians tips the crate by about 77 degrees, and turn varies the
            // yaw, so the ball is pressed from a different side in each round.
            held.Node.Rotation = Quaternion.CreateFromYawPitchRoll(turn, 1.35f, 0);
            var fastest = 0f;
            for (var step = 0; step < 600; step++)
            {
                // Set before the step, so the crate never falls before it is held. It is let go
                // for the last 50 of the 600 steps, and the highest speed covers that release too.
                held.Kinematic = step < 550;
                _host.Step(Clock.FixedStep);
                fastest = MathF.Max(fastest, ball.Velocity.Length());
            }

            Assert.InRange(fastest, 0, 0.1);
            ball.Node.Destroy();
            held.Node.Destroy();
        }
    }

    [Fact]
    public void A_ball_that_is_woken_while_it_is_squeezed_is_not_shot_away()
    {
        for (var turn = 0f; turn < 1.5f; turn += 0.3f)
        {
            var ball = Tray.Ball(new Vector3(0, 0.5f, 0));
            // Placed 0.3 lower than in the test before, so the crate reaches deeper into the ball.
            var held = Tray.Crate(new Vector3(0.3f, 0.9f, 0));
            held.Kinematic = true;
            held.Node.Rotation = Quaternion.CreateFromYawPitchRoll(turn, 1.35f, 0);
            _host.Step(0.6);

            // The force is tiny and serves to wake the ball; any real speed measured afterwards
            // comes from the squeeze.
            ball.AddForce(new Vector3(0.01f, 0, 0));
            var fastest = 0f;
            for (var step = 0; step < 50; step++)
            {
                _host.Step(Clock.FixedStep);
                fastest = MathF.Max(fastest, ball.Velocity.Length());
            }

            // The limit is far looser than the 0.1 above: being pushed out is allowed, being shot
            // away is not.
            Assert.InRange(fastest, 0, 8);
            ball.Node.Destroy();
            held.Node.Destroy();
        }
    }

    [Fact]
    public void A_falling_body_is_drawn_between_its_steps_but_a_teleported_one_where_it_is()
    {
        var crate = Tray.Crate(new Vector3(0, 20, 0));
        _host.Step(0.51);
        Assert.True(crate.TryGetDrawnPose(out var drawn, out _));
        // 0.51 s ends 0.01 s after a fixed step, and the drawn pose trails the body by that much.
        // The velocity is negative in a fall, so subtracting it puts the drawn place higher.
        Assert.Equal(crate.Node.Position.Y - crate.Velocity.Y * 0.01, drawn.Y, tolerance: 0.01);

        crate.Node.Position = Vector3.One;
        // After a teleport there is no pose in between to draw, at once and without a step, so the
        // body does not appear to slide to its new place.
        Assert.False(crate.TryGetDrawnPose(out _, out _));
    }

    [Fact]
    public void A_ray_takes_what_is_seen_through_a_gap_but_prefers_the_item_to_bare_scenery()
    {
        Vector3[] corners = [new(-1, 0, -1), new(1, 0, -1), new(-1, 0, 1), new(1, 0.2f, 1), new(0, -0.2f, 0)];
        var halfSheet = new Node("Half") { Position = new Vector3(0, 5, 0) };
        // The mesh is just the triangle of the first three corners, the half where x + z is at
        // most 0, while the hull below spans all five. At (0.4, 0.4) a ray therefore meets the
        // hull but nothing visible.
        var half = new Mesh("Half", [.. corners.Select(corner => new Vertex(corner, default, default))], [0, 2, 1]);
        halfSheet.Add(new MeshRenderer { Mesh = half });
        halfSheet.Add(new HullCollider { Hulls = [corners] });
        // With only bare scenery beneath the gap, the sheet is still the answer.
        Assert.Same(halfSheet, Under(0.4f, 0.4f));

        var crate = Tray.Crate(new Vector3(0, 1, 0));
        // Now an item lies under the gap and is preferred, whereas at (-0.4, -0.4) the visible
        // half covers the same crate and wins.
        Assert.Same(crate.Node, Under(0.4f, 0.4f));
        Assert.Same(halfSheet, Under(-0.4f, -0.4f));
    }
}
