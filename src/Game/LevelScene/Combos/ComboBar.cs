using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Shows the combo count, and a bar that fills at each merge and drains over the time left for the next.</summary>
public sealed class ComboBar : Component
{
    private Sequence? _comboSequence;
    private GameUI.Combo? _previousComboMessage;
    private bool _enableComboBarDecline = true;
    private bool _isConfirming;

    public required BoolReactiveChannel ComboFrozenChannel { get; set; }
    public required Func<IGame?> Game { get; set; }
    public required Text ComboText { get; set; }
    public required ProgressBar ComboProgressBar { get; set; }
    public float ComboBarFillDuration { get; set; } = 0.2f;
    public GameEvent FillStartEvent { get; } = new();
    public GameEvent FillEndEvent { get; } = new();

    public int Combo { set => ComboText.Value = $"X{value}"; }

    protected override void OnStart()
    {
        ResetComboBar();
        Broker.Default.Subscribe<GameUI.Combo>(OnComboNext).AddTo(this);
        Broker.Default.Subscribe<GameUI.Play>(_ => ResetComboBar()).AddTo(this);
        Broker.Default.Subscribe<GameUI.Confirm>(OnConfirmNext).AddTo(this);
        ComboFrozenChannel.ReactiveProperty.Subscribe(OnComboFrozenChannelNext).AddTo(this);
    }

    /// <summary>
    /// Holds the bar while the game is paused, because most dialogs pause the combo but leave game time running.
    /// It is checked in every frame, since a merge may start the bar's animation after a dialog has opened.
    /// </summary>
    protected override void OnUpdate()
    {
        if (_isConfirming || Game() is { IsPaused: true })
            _comboSequence?.Pause();
        else
            _comboSequence?.Play();
    }

    private void OnComboNext(GameUI.Combo combo)
    {
        _previousComboMessage = combo;
        this.After(combo.Offset, () => Show(combo));
    }

    private void Show(GameUI.Combo combo)
    {
        // A full bar may have ended the combo before its last merge is shown.
        if (combo.Value <= 1 || _previousComboMessage is { Value: <= 1 })
        {
            ResetComboBar();
            return;
        }

        var sequence = AppendComboBarFill(CreateComboSequence(), combo.Value, ComboBarFillDuration);
        if (_enableComboBarDecline && !ComboFrozenChannel.Value)
            AppendComboBarDecline(sequence, SecondsLeft(combo) - ComboBarFillDuration);
    }

    private void OnComboFrozenChannelNext(bool isFrozen)
    {
        if (_previousComboMessage is not { Value: > 1 } combo)
            return;

        if (isFrozen)
            AppendComboBarFill(CreateComboSequence(), combo.Value, ComboBarFillDuration);
        else if (_enableComboBarDecline)
            Thaw(combo);
    }

    /// <summary>
    /// Starts the drain. It writes the count itself, because it may cut short a fill that would have written it at its end.
    /// </summary>
    private void Thaw(GameUI.Combo combo)
    {
        Combo = combo.Value;
        AppendComboBarDecline(CreateComboSequence(), SecondsLeft(combo));
    }

    /// <summary>The combo has run on since its message, or has stood still in a pause or a frost, so it is asked anew.</summary>
    private float SecondsLeft(GameUI.Combo combo) => Game()?.GetComponent<ICombo>()?.Countdown.Value ?? combo.Countdown;

    private void OnConfirmNext(GameUI.Confirm confirm) => _isConfirming = confirm.NeedPause;

    private Sequence CreateComboSequence()
    {
        _comboSequence?.Kill();
        return _comboSequence = Tweens.Sequence().WhenKilled(() => _comboSequence = null);
    }

    private Sequence AppendComboBarFill(Sequence sequence, int combo, float duration) => sequence.Append(
        ComboProgressBar.DoFill(ComboProgressBar.Progress, 1, duration)
            .WhenStarted(FillStartEvent.Invoke)
            .WhenCompleted(() => Combo = combo)
            .WhenCompleted(FillEndEvent.Invoke));

    private void AppendComboBarDecline(Sequence sequence, float duration) =>
        sequence.Append(ComboProgressBar.DoFill(1, 0, duration).Ease(Ease.Linear));

    public void ResetComboBar()
    {
        _comboSequence?.Kill();
        Combo = 1;
        ComboProgressBar.Progress = 0;
        _enableComboBarDecline = true;
    }

    /// <summary>Keeps the bar full after its next fill, until it is reset.</summary>
    public void DisableComboBarDecline() => _enableComboBarDecline = false;

    protected override void OnDisable() => _comboSequence?.Kill();
}
