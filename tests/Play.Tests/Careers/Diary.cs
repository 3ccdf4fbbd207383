using Vantrel.Game.Ads;
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Session;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Careers;

/// <summary>What has happened over all starts of a career: routes, sounds and messages, each with the levels at which it came.</summary>
internal sealed class Diary
{
    private readonly Dictionary<string, SortedSet<int>> _entries = [];

    public IReadOnlyCollection<int> LevelsOf(string entry) => _entries.GetValueOrDefault(entry) ?? [];

    /// <summary>Checks the level at which each entry first came. Level 0 means that it never did.</summary>
    public void AssertFirstAt(params (string Entry, int Level)[] expected) =>
        Assert.All(expected, each => Assert.Equal(each, (each.Entry, LevelsOf(each.Entry).FirstOrDefault())));

    /// <summary>Follows the host that is running now.</summary>
    public Diary Attach()
    {
        Follow<LightingMessage>();
        Follow<FireMessage>();
        Follow<FrozenTimeMessage>();
        Follow<BoxCleanerMessage>();
        Follow<WindUpMessage>();
        Follow<InterstitialCompleteMessage>();
        Follow<BoxAdderEffectMessage>(Broker.Effects);
        SilentPlayback? heard = null;
        FrameLoop.Add(FrameStep.EndOfFrame, () =>
        {
            if (Clock.FrameCount % 10 != 0 || Sight.Route is not { } route)
                return;
            Note(route);
            var sounds = (Devices.Find<IAudio>() as SilentAudio)?.Started ?? [];
            foreach (var sound in sounds.Reverse().TakeWhile(sound => !ReferenceEquals(sound, heard)))
                Note(sound.Clip.Name);
            heard = sounds.Count > 0 ? sounds[^1] : null;
        });
        return this;
    }

    private void Note(string entry)
    {
        if (!_entries.TryGetValue(entry, out var levels))
            _entries[entry] = levels = [];
        levels.Add(Director.Instance.Store.Player.MainGameLevel);
    }

    private void Follow<T>(Broker? broker = null) where T : class =>
        (broker ?? Broker.Default).Subscribe<T>(_ => Note(typeof(T).Name));
}
