namespace Vantrel.Engine.Threading;

/// <summary>Opens when a number of arrivals have been counted, from any thread.</summary>
public sealed class Latch(int count)
{
    private readonly Completion _open = new();
    private int _left = count;

    public void Arrive()
    {
        if (Interlocked.Decrement(ref _left) == 0)
            _open.TrySet();
    }

    public Task Wait() => Volatile.Read(ref _left) <= 0 ? Task.CompletedTask : _open.Wait();
}
