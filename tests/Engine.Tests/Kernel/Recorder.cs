/*
 * Makes the order of a component's hooks visible: each override adds an entry such as "a.fixed",
 * and recorders that share a list show how their hooks interleave.
 */
namespace Vantrel.Engine.Tests.Kernel;

/// <summary>Writes each of its hooks into a shared list.</summary>
internal sealed class Recorder(string name, List<string> calls) : Component
{
    public Action? Created { get; init; }

    protected override void OnCreate()
    {
        Note("create");
        // Runs after the note, so "create" is listed even if this callback destroys the node.
        Created?.Invoke();
    }

    protected override void OnEnable() => Note("enable");

    protected override void OnStart() => Note("start");

    protected override void OnFixedUpdate() => Note("fixed");

    protected override void OnUpdate() => Note("update");

    protected override void OnAfterUpdate() => Note("after");

    protected override void OnDisable() => Note("disable");

    protected override void OnDestroy() => Note("destroy");

    private void Note(string hook) => calls.Add($"{name}.{hook}");
}
