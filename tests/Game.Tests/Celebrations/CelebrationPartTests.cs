/*
 * Checks the cells that TextureSplitter cuts from a render texture, and two progress bars that
 * limit what they are given to the range from 0 to 1 and show it on an image, one by fill amount
 * and one by width.
 */
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Screens.PackItems;

namespace Vantrel.Game.Tests.Celebrations;

public sealed class CelebrationPartTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    [Fact]
    public void A_texture_is_cut_row_by_row_from_its_bottom()
    {
        var texture = new RenderTexture(512, 256);
        var grid = new FillPackItemResponse("Items", SplitRows: 2, SplitColumns: 2);
        var splitter = new TextureSplitter { RenderTexture = texture, SplitColumns = grid.SplitColumns, SplitRows = grid.SplitRows };
        var cells = splitter.SplitSprites().Cast<TextureSprite>().Select(sprite => sprite.Cell);

        // Each cell is 256 x 128, and the row from Y 128 to 256 comes before the one from 0.
        Assert.Equal([new(0, 128, 256, 256), new(256, 128, 512, 256), new(0, 0, 256, 128), new Area(256, 0, 512, 128)], cells);
        // With the columns left unset there is nothing to cut, and the result is empty instead of
        // a failure.
        Assert.Empty(new TextureSplitter { RenderTexture = texture, SplitRows = 2 }.SplitSprites());
    }

    [Theory]
    [InlineData(-0.2f, 0, 0.1f)]
    [InlineData(0.25f, 0.25f, 0.3f)]
    [InlineData(1.5f, 1, 0.9f)]
    public void Bars_clamp_what_they_are_given_and_read_it_back(float written, float read, float fillAmount)
    {
        var image = new Node("Fill").Add(new Image());
        ProgressBar[] bars =
        [
            new FillRangeProgressBar { ProgressImage = image, FillRange = new(0.1f, 0.9f) },
            new FillSizeProgressBar { ProgressFill = image, MaxWidth = 400 },
        ];

        foreach (var bar in bars)
        {
            bar.Progress = written;
            Assert.Equal(read, bar.Progress, 1e-5f);
        }

        // The fill range turns 0.25 into 0.1 + 0.25 * 0.8 = 0.3, while the other bar sets the
        // width of the same image to 400 * 0.25 = 100.
        Assert.Equal(fillAmount, image.FillAmount, 1e-5f);
        Assert.Equal(400 * read, image.Rect.Size.X);
    }

    public void Dispose() => _host.Dispose();
}
