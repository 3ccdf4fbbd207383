namespace Vantrel.Desktop.Windowing;

/// <summary>
/// Some drivers count the refreshes of a slower monitor beside the game's own, and then each frame that is to stay for more than one stays
/// far too long. Frames are slow for many reasons, though. So after many slow ones the driver may count to one only; if that helps, it
/// counts on for a moment; and only if the frames are slow again, it was to blame.
/// </summary>
internal sealed class DriverTrial
{
    private const int SlowFramesBorne = 30;
    private const int FramesOfProof = 5;

    private Stage _stage;
    private int _slowFrames;
    private int _timelyFrames;

    private enum Stage { Trusted, Suspected, CountsOn, Guilty }

    /// <summary>Whether the driver may count more than one refresh.</summary>
    public bool MayCount => _stage is Stage.Trusted or Stage.CountsOn;

    public void Add(bool isSlow)
    {
        (_slowFrames, _timelyFrames) = isSlow ? (_slowFrames + 1, 0) : (0, _timelyFrames + 1);
        var next = _stage switch
        {
            Stage.Trusted when _slowFrames == SlowFramesBorne => Stage.Suspected,
            Stage.Suspected when _slowFrames == FramesOfProof => Stage.Trusted,
            Stage.Suspected when _timelyFrames == FramesOfProof => Stage.CountsOn,
            Stage.CountsOn when _slowFrames == FramesOfProof => Stage.Guilty,
            Stage.CountsOn when _timelyFrames == FramesOfProof => Stage.Trusted,
            _ => _stage,
        };
        if (next != _stage)
            (_stage, _slowFrames, _timelyFrames) = (next, 0, 0);
    }
}
