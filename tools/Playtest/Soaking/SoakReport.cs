namespace Vantrel.Playtest.Soaking;

public enum FindingKind { Error, DeadEnd, NegativeCount, WrongCount }

/// <summary>One fault that a <see cref="Soak"/> has met, with the actions that led to it.</summary>
public sealed record Finding(FindingKind Kind, string Text, IReadOnlyList<string> LastActions)
{
    public override string ToString() => $"{Kind}: {Text}\nThe last actions:\n  {string.Join("\n  ", LastActions)}";
}

/// <summary>How a <see cref="Soak"/> stands. The heap is what is left after a full collection.</summary>
public sealed record SoakReport(TimeSpan Played, int Level, int Restarts, double HeapMegabytes, IReadOnlyCollection<string> Screens);
