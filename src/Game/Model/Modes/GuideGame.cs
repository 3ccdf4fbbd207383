/*
 * Loads a template, registers its children as entities and remembers where each one lay. Reset
 * uses that record to put the same nodes back instead of loading them again. CreatAsync therefore
 * has to finish before Reset can restore the layout, and a second call would append to the same
 * record.
 */
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Modes;

/// <summary>The tutorial: its items lie where a template puts them, and there is no countdown.</summary>
public sealed class GuideGame : ComboGame
{
    private readonly Node _objectContainer;
    private readonly string _templateAddress;
    private readonly List<(Node Node, Vector3 Position, Quaternion Rotation)> _layout = [];
    private readonly CancellationTokenSource _lifetime = new();

    public GuideGame(ILevel level, IStage stage, Node objectContainer, string templateAddress)
        : base(level, stage, objectContainer, new EmptyEntityFactory())
    {
        _objectContainer = objectContainer;
        _templateAddress = templateAddress;
        this.Attach(Combo);
        this.Attach(Stars);
    }

    public override async Task<int> CreatAsync(CancellationToken cancellationToken)
    {
        // Either the caller or Dispose can cancel the load.
        using var loading = CancellationTokenSource.CreateLinkedTokenSource(_lifetime.Token, cancellationToken);
        // A null result leaves _layout empty and reports 0 items.
        if (await Assets.InstantiateAsync(_templateAddress, _objectContainer, token: loading.Token) is not { } template)
            return 0;

        foreach (var child in template.Children)
        {
            BaseGame.AddEntity(new NormalEntity(StableHash.Of(child.Name), child) { CollectScale = ModelReference.DefaultCollectScale });
            _layout.Add((child, child.Position, child.Rotation));
        }

        return _layout.Count;
    }

    public override void Reset()
    {
        // The rewind comes first so that the template's positions, written afterwards, are the
        // ones that remain.
        BaseGame.Rewind();
        foreach (var (node, position, rotation) in _layout)
        {
            node.Position = position;
            node.Rotation = rotation;
            node.SetActive(true);
        }
    }

    public override void Dispose()
    {
        // Cancelling first tells a load still running to stop before the wrapped game is disposed.
        _lifetime.Cancel();
        base.Dispose();
    }
}
