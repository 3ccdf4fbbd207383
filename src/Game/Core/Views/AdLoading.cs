namespace Vantrel.Game.Core.Views;

/// <summary>The overlay that takes all taps just before an ad shows.</summary>
public sealed class AdLoading : BaseView;
