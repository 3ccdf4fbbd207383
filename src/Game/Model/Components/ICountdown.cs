namespace Vantrel.Game.Model.Components;

public interface ICountdown
{
    /// <summary>The seconds left.</summary>
    ReadOnlyValue<int> Time { get; }

    void AddExtraTime(int time);
    void DecreaseTime(int time);

    /// <summary>Holds the countdown for that many seconds.</summary>
    void Frozen(float time);
}
