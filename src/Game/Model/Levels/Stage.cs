using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Levels;

/// <summary>The build area above the box, from which the items fall.</summary>
public interface IStage : IResettable
{
    /// <summary>True while an item is neither in the slot bar nor back in the box, as during the broom's sweep.</summary>
    ReadOnlyValue<bool> ExpectsItems { get; }

    /// <summary>Shows an item at a free place, turned and spinning at random.</summary>
    void Debut(Entity entity);

    /// <summary>Moves the spotlight to the item under the held pointer; null takes it away.</summary>
    void Spotlight(IFocusable? focusable);

    /// <summary>Notes an item that has left the slot bar, and will be thrown back only later.</summary>
    void Expect(Entity entity);

    /// <summary>Throws an item from the slot bar back into the box.</summary>
    void AppearAgain(Entity entity);

    void SetAreaSize(int width, int length);
    Node GetObjectContainer();
}

/// <summary>Finds room for the items layer by layer, within the given reach from the container's origin.</summary>
public sealed class Stage(Node objectContainer, float buildAreaMaxLength, float buildAreaMaxWidth) : IStage
{
    // The search moves up to the next height after the first failed attempt whose index, counted from 0, is above this.
    private const int MaxRetryTimes = 6;
    private const float LiftStep = 0.5f;
    private const float FastestSpin = 5;
    private const float NearestThrow = 3;
    private const float FarthestThrow = 8;

    private readonly HashSet<Entity> _expected = [];
    private readonly Value<bool> _expectsItems = new();
    private float _buildWidth;
    private float _buildLength;
    private float _lift;
    private IFocusable? _spotlit;

    public ReadOnlyValue<bool> ExpectsItems => _expectsItems;

    public Node GetObjectContainer() => objectContainer;

    public void SetAreaSize(int width, int length)
    {
        _buildWidth = buildAreaMaxWidth * Numbers.Clamp01((float)width / Level.WidthRange.End.Value);
        _buildLength = buildAreaMaxLength * Numbers.Clamp01((float)length / Level.LengthRange.End.Value);
    }

    public void Debut(Entity entity)
    {
        var node = entity.Node;
        node.SetParent(objectContainer, keepWorld: true);
        node.LocalPosition = Vector3.Zero;
        node.SetActive(true);
        if (!entity.TryGetComponent(out Collider? collider))
            return;

        var (offset, rotation) = FindFreePlace(collider.Bounds);
        if (!entity.TryGetComponent(out Body? body))
            return;

        // ToWorld applies the item's scale, which stretches the offset a little. Physics pushes apart whatever overlaps as a
        // result.
        node.Position = node.ToWorld(offset);
        node.Rotation = rotation;
        body.Velocity = Vector3.Zero;
        body.AngularVelocity = Rng.InUnitSphere() * FastestSpin;
    }

    private (Vector3 Offset, Quaternion Rotation) FindFreePlace(Bounds bounds)
    {
        for (; ; _lift += LiftStep)
        {
            for (var attempt = 0; attempt <= MaxRetryTimes + 1; attempt++)
            {
                var rotation = Rng.Rotation();
                var offset = new Vector3(
                    Rng.Float(-_buildWidth, _buildWidth),
                    _lift + Rng.Float(0f, 1f),
                    Rng.Float(-_buildLength, _buildLength));
                if (Physics.OverlapBox(bounds.Center + offset, bounds.Extents, rotation).Count == 0)
                    return (offset, rotation);
            }
        }
    }

    public void Spotlight(IFocusable? focusable)
    {
        if (focusable == _spotlit)
            return;

        _spotlit?.OnFocus(false);
        _spotlit = focusable;
        _spotlit?.OnFocus(true);
    }

    public void Expect(Entity entity)
    {
        _expected.Add(entity);
        _expectsItems.Value = true;
    }

    public void AppearAgain(Entity entity)
    {
        (entity as IReturnable)?.OnReturn(objectContainer, Rng.Float(NearestThrow, FarthestThrow));
        _expected.Remove(entity);
        _expectsItems.Value = _expected.Count > 0;
    }

    public void Reset()
    {
        _lift = 0;
        _expected.Clear();
        _expectsItems.Value = false;
    }
}
