namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>Plans that are played together, in a way that depends on the kind of queue.</summary>
public interface IPlanQueue
{
    bool IsEmpty { get; }

    bool IsCompleted { get; }

    void Enqueue(Plan plan);

    void Play();

    /// <summary>The given queue is played inside the call that completes this one.</summary>
    void Link(IPlanQueue queue);
}
