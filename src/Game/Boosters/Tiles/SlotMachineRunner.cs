namespace Vantrel.Game.Boosters.Tiles;

/// <summary>
/// One reel. Its images run down, and come back at the top with another symbol. It brakes evenly over a whole number
/// of places, so it knows which image will stop in the second place from the top: the last but one to come back.
/// That image is given the target symbol.
/// </summary>
public sealed class SlotMachineRunner
{
    /// <summary>Settling begins when three quarters of a place are left to go.</summary>
    private const float SettlingFactor = 1.5f;

    private SlotElement[] _slotElements = [];
    private IReadOnlyList<BlurSprites> _elementSprites = [];
    private float[] _centerArray = [];
    private float[]? _nextCenterArray;
    private float _blur;
    private int _totalRound;
    private int _currentRound;
    private float _stepTravel;
    private float? _previousSpeed;
    private float _previousTime;
    private bool _isStopped;

    /// <summary>Bends the reel sideways, from its top at 0 to its bottom at 1.</summary>
    public Curve MoveCurveX { get; init; } = Curve.Constant(0);

    public float OffsetDistanceX { get; init; }
    public float TopHeight { get; init; } = 1000;
    public float BottomHeight { get; init; }

    /// <summary>From top to bottom.</summary>
    public required IReadOnlyList<Image> ElementImages { get; init; }

    /// <summary>The symbol on which the reel stops. If there is no such symbol, it stops on a random one.</summary>
    public int Target { get; set; }

    public float Speed { get; private set; }
    public GameEvent OnStopEvent { get; } = new();

    private float Length => TopHeight - BottomHeight;
    private float CenterInterval => Length / ElementImages.Count;

    public void Prepare(IReadOnlyList<BlurSprites> elementSprites)
    {
        _elementSprites = elementSprites;
        _slotElements =
            [.. ElementImages.Select((image, index) => new SlotElement(image) { Target = index < elementSprites.Count ? index : 0 })];
        _centerArray = [.. Enumerable.Range(1, ElementImages.Count).Select(place => TopHeight - CenterInterval * place)];
        Array.ForEach(_slotElements, UpdateSprite);
    }

    public void Restart()
    {
        _isStopped = false;
        _nextCenterArray = null;
        _currentRound = 0;
        _previousSpeed = null;
        _previousTime = 0;
    }

    public void RunToTarget(float startSpeed, float stopTime, float time)
    {
        _stepTravel = 0;
        if (_isStopped)
            return;

        var now = Math.Min(stopTime, time);
        _isStopped = now == stopTime;
        if (_isStopped)
            OnStopEvent.Invoke();

        var speedNow = Brake(startSpeed, stopTime, now);
        if (_nextCenterArray is not null)
        {
            RunToCenter(_nextCenterArray);
            return;
        }

        if (CenterInterval > (stopTime - now) * speedNow / SettlingFactor)
            _nextCenterArray = GetNextCenterArray();
        Run();
    }

    /// <summary>Works out this step's travel and blur, and gives the speed at its end.</summary>
    private float Brake(float startSpeed, float stopTime, float now)
    {
        _totalRound = (int)MathF.Floor(startSpeed * stopTime / 2 / CenterInterval);
        var exactStartSpeed = CenterInterval * _totalRound * 2 / stopTime;
        var speedNow = Numbers.Lerp(exactStartSpeed, 0, now / stopTime);
        Speed = (speedNow + (_previousSpeed ?? exactStartSpeed)) / 2;
        _blur = Numbers.Clamp01(Speed / exactStartSpeed);
        _stepTravel = Speed * (now - _previousTime);
        _previousSpeed = speedNow;
        _previousTime = now;
        return speedNow;
    }

    private void Run()
    {
        foreach (var element in _slotElements)
        {
            UpdateTarget(element);
            Move(element);
            UpdateSprite(element);
        }
    }

    private float[] GetNextCenterArray()
    {
        var first = Math.Max(0, Array.FindIndex(_centerArray, center => center < _slotElements[0].Height));
        return [.. _centerArray[first..], .. _centerArray[..first]];
    }

    private void RunToCenter(float[] centers)
    {
        foreach (var (element, center) in _slotElements.Zip(centers))
        {
            if (Math.Abs(element.Height - center) > CenterInterval || element.Height > center)
                Move(element);
            else
                Place(element, center);
            UpdateTarget(element);
            UpdateSprite(element);
        }
    }

    private void UpdateTarget(SlotElement element)
    {
        if (element.Height >= BottomHeight)
            return;

        if (_currentRound++ + 2 != _totalRound)
            element.Target = Rng.Index(_elementSprites.Count);
        else if (Target >= 0 && Target < _elementSprites.Count)
            element.Target = Target;
    }

    private void Move(SlotElement element) => Place(element, element.Height + (element.Height < BottomHeight ? Length : 0) - _stepTravel);

    private void Place(SlotElement element, float height)
    {
        var shareFromTop = Numbers.Lerp(1, 0, (height - BottomHeight) / Length);
        element.Image.Rect.AnchoredPosition = new Vector2(MoveCurveX.Evaluate(shareFromTop) * OffsetDistanceX, height);
    }

    private void UpdateSprite(SlotElement element) => element.Image.Sprite = _elementSprites[element.Target].GetSprite(_blur);

    /// <summary>Draws the images part of the way through the last fixed step, so that they move smoothly between steps.</summary>
    public void Interpolate(float share)
    {
        foreach (var element in _slotElements)
            element.Image.Rect.Offset = new Vector2(0, (1 - share) * _stepTravel);
    }

    public void ResetPosition()
    {
        foreach (var (element, center) in _slotElements.Zip(_centerArray))
            Place(element, center);
    }

    private sealed class SlotElement(Image image)
    {
        public Image Image => image;
        public float Height => image.Rect.AnchoredPosition.Y;

        /// <summary>The symbol that it shows.</summary>
        public int Target { get; set; }
    }
}
