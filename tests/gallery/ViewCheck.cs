using System.Text.RegularExpressions;
using Game;
using SkiaSharp;

namespace ViewGallery;

/// <summary>Finds what is wrong with the view that is open: lines in the log, texts that are missing, unfinished or cut off, and buttons without room.</summary>
internal sealed partial class ViewCheck
{
    /// <summary>What a client says that has waited long, on a busy machine. It tries again by itself.</summary>
    private static readonly string[] Delays = ["timeOut:", "Time out:", "TryStateDisconnect", "ProcessInstantlyAckCheck", "isn't answered"];

    public ViewCheck() => Log.Received += Listen;

    /// <summary>None before the first one.</summary>
    public string View { get; set; } = "";

    /// <summary>Lines with this text are provoked and no fault.</summary>
    public string Expected { get; set; }

    public List<string> Faults { get; } = [];

    public void Add(string fault)
    {
        if (!Faults.Contains($"{View}: {fault}"))
        {
            Faults.Add($"{View}: {fault}");
        }
    }

    public void Look(RectTransform root)
    {
        foreach (var text in root.SceneObject.GetComponentsInChildren<Text>().Where(text => text.IsActiveAndEnabled && text.Color.A > 0))
        {
            if (text.Content.Contains(GameDataUtils.DEFAULT_CHINESE) || Unfilled().IsMatch(text.Content))
            {
                Add($"'{text.Name}' has no wording: {text.Content}");
            }
            if (text.IsCutOff)
            {
                Add($"'{text.Name}' is cut off: {text.Content}");
            }
            if (!text.BestFit && text.HorizontalOverflow == HorizontalWrap.Overflow && text.PreferredWidth > text.RectTransform.Size.X + 1)
            {
                Add($"'{text.Name}' is wider than its place: {text.Content}");
            }
        }
        FindHidden(root);
    }

    /// <summary>A row with one button too many pushes another one out of sight.</summary>
    private void FindHidden(RectTransform root)
    {
        foreach (var button in root.SceneObject.GetComponentsInChildren<ButtonCustom>().Where(static button => button.IsActiveAndEnabled))
        {
            if (button.GetComponentInParent<Mask>()?.Transform is RectTransform place
                && place.InverseTransformPoint(button.Transform.Position) is var middle
                && !place.Rect.Contains(new(middle.X, middle.Y)))
            {
                Add($"'{button.Name}' has no room");
            }
        }
    }

    /// <summary>Something that should be drawn behind the view isn't.</summary>
    public void LookAtPicture(string file)
    {
        using var picture = SKBitmap.Decode(file);
        if (picture.Pixels.Count(static pixel => pixel == SKColors.Black) > picture.Width * picture.Height / 3)
        {
            Add("its picture is black");
        }
    }

    /// <summary>A place for a value that nobody has filled.</summary>
    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Unfilled();

    private void Listen(LogKind kind, string message, string stack)
    {
        if ((Expected is not null && message.Contains(Expected)) || Array.Exists(Delays, message.Contains))
        {
            return;
        }
        if (kind is LogKind.Error or LogKind.Exception or LogKind.Assert || (kind == LogKind.Warning && View.Length > 0))
        {
            Add(message);
        }
    }
}
