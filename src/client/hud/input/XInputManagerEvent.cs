namespace Game;

public static class XInputManagerEvent
{
    /// <summary>Whether the last two presses were of the same skill, and whether the last one is fresh enough to count for a combo.</summary>
    public static readonly string PressSkillKeyWithCushionCheck = "XInputManagerEvent.PressSkillKeyWithCushionCheck";

    /// <summary>The skill's button, and whether the last press was of the same.</summary>
    public static readonly string PressSkillKey = "XInputManagerEvent.PressSkillKey";

    /// <summary>The same for presses that other players' roles make up.</summary>
    public static readonly string FakePressSkillKeyWithCushionCheck = "XInputManagerEvent.FakePressSkillKeyWithCushionCheck";

    public static readonly string FakePressSkillKey = "XInputManagerEvent.FakePressSkillKey";
}
