namespace Game;

/// <summary>What the next arrival in town shall show: the names of the events that bring it.</summary>
public static class SceneLoadedUISetting
{
    public const string SHOW_TOWN_UI = "SHOW_TOWN_UI";
    public const string SHOW_PREVIOUS_UI = "SHOW_PREVIOUS_UI";
    public const string SHOW_EQUIPQUALITY = "SHOW_EQUIPQUALITY";
    public const string SHOW_EQUIP = "SHOW_EQUIP";
    public const string SHOW_EQUIPLEVEL = "SHOW_EQUIPLEVEL";
    public const string SHOW_ENCHANTMENT = "SHOW_ENCHANTMENT";
    public const string SHOW_GEMLEVEL = "SHOW_GEMLEVEL";
    public const string SHOW_SKILL = "SHOW_SKILL";
    public const string SHOW_PETLEVEL = "SHOW_PETLEVEL";
    public const string SHOW_PETSTRA = "SHOW_PETSTRA";
    public const string SHOW_PETSKILL = "SHOW_PETSKILL";
    public const string SHOW_CHANGE_CAREER_UI = "SHOW_CHANGE_CAREER_UI";
    public const string SHOW_GODSOLDIER = "SHOW_GODSOLDIER";
    public const string SHOW_WING = "SHOW_WING";

    public static string CurrentType = SHOW_TOWN_UI;
}
