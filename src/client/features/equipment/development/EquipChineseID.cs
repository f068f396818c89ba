/*
 * Ids of texts, which the equipment views turn into words with Words.Of or hand to Toast.Show and
 * Dialog.Ask; a number must stay the one under which its text is stored.
 */
namespace Game;

/// <summary>Texts about making equipment better.</summary>
public static class EquipChineseID
{
    public const int WashFirstOperateChineseID = 505030;
    public const int FullLevelChineseID = 505031;
    public const int AllChineseID = 505032;
    public const int AddChineseID = 505033;
    public const int ChooseStarMateriaChineseID = 505034;
    public const int ChooseExcellentAttrChineseID = 505035;
    public const int WashFirstChineseID = 505036;
    public const int NoStarMateriaChineseID = 505037;
    public const int NoStarUpChineseID = 505038;
    public const int IsSaveWashTipChineseID = 651056;
}
