using GameData;

namespace Game;

/// <summary>The sounds that code asks for by name, and those that widgets make when they are clicked.</summary>
public static class AudioIdManager
{
    /// <summary>The click of every widget without a sound of its own.</summary>
    public const int SNORMAL = 10033;
    public const int S1 = 10001;
    public const int S2 = 10002;
    public const int S3 = 10003;
    public const int S4 = 10004;
    public const int S5 = 10008;
    public const int S6 = 10009;
    public const int S7 = 10010;
    public const int S8 = 10011;
    public const int S9 = 10012;
    public const int S10 = 10013;
    public const int S11 = 10018;
    public const int S12 = 10021;
    public const int S13 = 10022;
    public const int S14 = 10024;
    public const int S15 = 10026;
    public const int S16 = 10027;
    public const int S17 = 10028;
    public const int S18 = 10029;
    public const int S19 = 10030;
    public const int S20 = 10031;
    public const int S21 = 10041;
    public const int S22 = 10052;
    public const int S23 = 10037;
    public const int S24 = 10039;
    public const int UI_DEFAULT_AUDIO_ID = -1;

    /// <summary>The last row for the widget wins; <see cref="UI_DEFAULT_AUDIO_ID"/> without one.</summary>
    public static int GetAudioId(string uiName, string widgetName) =>
        DataReader<Audio2UI>.DataList.FindLast(row => IsFor(row, uiName, widgetName))?.audioId ?? UI_DEFAULT_AUDIO_ID;

    private static bool IsFor(Audio2UI row, string uiName, string widgetName) =>
        !string.IsNullOrEmpty(uiName) && row.widgetId > 0
        && DataReader<UIWidgetTable>.Get(row.widgetId) is { } widget && widget.widgetName == widgetName
        && DataReader<UINameTable>.Get(widget.uiId)?.name == uiName;
}
