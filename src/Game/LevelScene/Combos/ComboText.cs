using Vantrel.Game.Core.Widgets;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Sends up the floating count at certain combo counts, in the look of the highest one reached.</summary>
public sealed class ComboTextController : Component
{
    public required ComboTextShooter ComboTextShooter { get; set; }
    public required IReadOnlyList<int> RaiseComboValues { get; set; }

    public void OnComboChange(int comboValue)
    {
        if (ComboThresholds.NeedReset(comboValue))
            CancelFired();
        else if (NeedFire(comboValue))
            RaiseFire(comboValue);
    }

    public int GetComboLevel(int comboValue) => RaiseComboValues.Count(threshold => threshold <= comboValue) - 1;

    public bool NeedFire(int comboValue) => RaiseComboValues.AreMetBy(comboValue);

    public void RaiseFire(int comboValue) => ComboTextShooter.Fire(comboValue, GetComboLevel(comboValue));

    public void CancelFired() => ComboTextShooter.CancelFiredComboText();
}

/// <summary>Gives the sparks round a floating combo count the colours of its level.</summary>
public sealed class ComboTextColorChanger : Component
{
    public IReadOnlyList<Particles> ParticleSystems { get; set; } = [];
    public List<ColorMap> ColorMaps { get; set; } = [];

    public void ChangeColor(int level)
    {
        foreach (var (system, color) in ParticleSystems.Zip(ColorMaps.Find(map => map.Level == level)?.Colors ?? []))
            system.StartColor = color;
    }

    /// <summary>The colours of the systems, in their order.</summary>
    public sealed record ColorMap(int Level, params Color[] Colors);
}

/// <summary>Floating combo counts, written in picture letters.</summary>
public sealed class ComboTextShooter : PoolOwner<ComboTextColorChanger>
{
    private readonly Dictionary<Node, ComboText> _texts = [];

    public float TextDuration { get; set; }

    /// <summary>Fills the pool with one text as the level starts, so that it need not be built in the busy frame of a merge.</summary>
    protected override void OnStart() => ObjectPool.Return(ObjectPool.Rent());

    public void Fire(int comboValue, int level)
    {
        var instance = ObjectPool.Rent();
        var node = instance.Node;
        node.SetAsLastSibling();
        instance.ChangeColor(level);
        if (!_texts.TryGetValue(node, out var text))
            _texts[node] = text = new ComboText(node.GetBelow<Text>()!);
        text.SetValue(comboValue, level);
        ReturnAfter(instance, TextDuration).Detach();
    }

    public void CancelFiredComboText() => ReturnAllNow();

    private sealed class ComboText(Text label)
    {
        public void SetValue(int combo, int level) => label.Value = GetComboText(combo, level);

        private static string GetComboText(int combo, int level) =>
            string.Concat($"X {combo}".Select(letter => letter == ' ' ? " " : SpriteText.ToRichText(GetSpriteName(letter, level))));

        private static string GetSpriteName(char letter, int level) => $"Combo_{letter}_{level}";
    }
}
