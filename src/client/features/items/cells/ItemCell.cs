using GameData;

namespace Game;

/// <summary>
/// An item in the frame of its quality, with its step and the marks of its best attributes.
/// The classes around it say which item, and what a tap does.
/// </summary>
public class ItemCell : Behaviour
{
    private const int StepText = 505023;
    private const int EquipmentTab = 2;

    public Image frame;
    public Image icon;
    public Text count;
    public SceneObject step;
    public Text stepText;

    /// <summary>One child for each mark.</summary>
    public SceneObject marks;

    /// <summary>What the cell shows; null for an id without a row.</summary>
    public Items? Item { get; private set; }

    public bool IsEquipment => Item?.tab == EquipmentTab;

    public void Show(int itemId)
    {
        Item = BackpackManager.Instance.GetItem(itemId);
        ResourceManager.SetSprite(icon, GameDataUtils.GetItemIcon(Item));
        ResourceManager.SetSprite(frame, GameDataUtils.GetItemFrame(Item));
        ShowStep(Item?.step ?? 0);
        ShowMarks(Item?.gogok ?? 0);
    }

    public void ShowStep(int number)
    {
        step.SetActive(number > 0);
        if (number > 0)
        {
            stepText.Content = Words.Of(StepText, number);
        }
    }

    /// <summary>How many attributes are as good as they can be. There is room for three.</summary>
    public void ShowMarks(int number) => ShowMarks(marks.Transform, number);

    /// <param name="marks">a child for each</param>
    public static void ShowMarks(Transform marks, int number)
    {
        marks.SceneObject.SetActive(number > 0);
        for (var i = 0; i < marks.ChildCount; i++)
        {
            marks.GetChild(i).SceneObject.SetActive(i < number);
        }
    }

    /// <summary>Of the player's own piece with this id; others keep what the table says.</summary>
    public void ShowMarksOfPiece(long uid)
    {
        if (IsEquipment && EquipGlobal.GetExcellentAttrsCountByColor(uid, 1) is > 0 and var number)
        {
            ShowMarks(number);
        }
    }
}
