using Vantrel.Game.Home.Bars;

namespace Vantrel.Content.Views.Home;

/// <summary>The bar above the play button, which names the level of the next pack and ends in its icon.</summary>
internal sealed record PackBar(FillRangeProgressBar Bar, Image Icon, PackProgressPresenterProxy Presenter)
{
    public const float IconSize = 140;

    /// <summary>
    /// The bar is just long enough for its tip to lie under the icon.
    /// With more of it hidden, it would look full a level early.
    /// </summary>
    private const float Width = 490;

    public static readonly Vector2 IconPlace = new(796, 1332);

    public static PackBar AddTo(HomeScreen home)
    {
        var holder = home.Entrances.Overlay("Pack");
        var parts = holder.Overlay("Parts");
        var frame = parts.Part("Bar", 505, 1342, Width, 56);
        frame.Add(new Group());
        var bar = frame.Add(new FillRangeProgressBar { ProgressImage = frame.Bar(Width / 2, 28, Width, 56, Tone.Gold).Fill });
        bar.ProgressImage.Rect.SetWidth(frame.Rect().Size.X);
        var presenter = holder.Add(new PackProgressPresenterProxy());
        holder.Add(new PackProgressView { ProgressBar = bar, NextLevelTexts = [frame.Label("", Width / 2, 28, 40)] });
        holder.Add(new PackProgressController { PresenterProxy = presenter });

        var growth = holder.Add(new PackProgressFillView { ProgressBar = bar });
        home.Entry.On(holder).Number<PackProgressFillView>(
            (view, share) => view.FillAmount = share, (0.15f, 0), (home.Entry.Duration, 1, Ease.OutQuad));
        home.EntryEnded.Bind(growth.Finish);
        return new PackBar(bar, parts.Part("Gift", IconPlace.X, IconPlace.Y).Icon("Pack", 0, 0, IconSize), presenter);
    }
}
