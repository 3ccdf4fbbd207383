/*
 * Builds the effects that answer collecting, merging and winning, each from a pool that lends out
 * instances for a fixed time. AddTo spreads them over three places: trails in the scene itself,
 * marker and glow on the slot canvas under the collected items, and bursts on the flights layer.
 * Listeners raise the events, and the shooters are bound to them here.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.LevelScene;
using Vantrel.Game.LevelScene.Slots;

namespace Vantrel.Content.Stages.Level;

/// <summary>The trail, marker, glow and burst of collecting and merging, and the confetti of a win.</summary>
internal static class CollectEffects
{
    public static void AddTo(LevelStage stage)
    {
        AddTrail(new Node("Trails", stage.Root));
        AddMarker(stage.SlotCanvas.Overlay("Markers"));
        AddGlow(stage.SlotCanvas.Overlay("Glows"));

        var bursts = stage.Flights.Shooter("UI/MergeBurst", 0.5f);
        // The scaler sits on the burst's own layer beside its listener; its 0.25 s punch ends
        // halfway through the 0.5 s for which a burst is lent out.
        bursts.Node.Add(new MergeScaler { Punch = new Vector3(0.12f), ScaleDuration = 0.25f });
        bursts.Node.Add(new MergeEndListener()).OnMergeEndUI.Bind(bursts.Shoot);
    }

    /// <summary>Adds the confetti, and returns the event that is raised at a win.</summary>
    public static GameEvent AddConfetti(LevelStage stage)
    {
        // The event is returned so that the caller can bind more to a win; LevelStage uses it to
        // stop the combo bar's decline. The confetti is bound first.
        var confetti = stage.Flights.Shooter("UI/Confetti", 2);
        var victory = confetti.Node.Add(new GameVictoryListener()).OnGameVictory;
        victory.Bind(confetti.Shoot);
        return victory;
    }

    /// <summary>Makes a shooter for an effect, on a layer of its own.</summary>
    public static ParticleShooter Shooter(this Node canvas, string address, float seconds)
    {
        var layer = canvas.Overlay(Assets.NameOf(address) + "s");
        return layer.Add(new ParticleShooter { ObjectPool = new ParticleObjectPool(address, layer), Duration = seconds });
    }

    /// <summary>
    /// A returned trail only stops emitting and stays active, so the particles already in the air
    /// can live out instead of vanishing with the 0.25 s attachment.
    /// </summary>
    private static void AddTrail(Node layer) => layer.Add(new CollectTrailController
    {
        ParticleAttacher = layer.Add(new ParticleAttacher
        {
            ObjectPool = new ParticleObjectPool("Effects/Trail", layer)
            {
                StopBehavior = ParticleStop.StopEmitting,
                KeepActiveOnReturn = true,
            },
            AttachDuration = 0.25f,
        }),
    });

    private static void AddMarker(Node layer) => layer.Add(new CollectDropPositionTips
    {
        TransformShooter = layer.Add(new TransformShooter { ObjectPool = new RectObjectPool("UI/LandingMarker", layer), Duration = 0.35f }),
        SlotObjectScale = new FloatReference { Variable = LevelStage.SlotObjectScale },
    });

    private static void AddGlow(Node layer) => layer.Add(new MergeBackLightController
    {
        BackLightAttacher = layer.Add(new TransformAttacher
        {
            ObjectPool = new RectObjectPool("UI/MergeGlow", layer),
            AttachDuration = 0.3f,
        }),
    });
}
