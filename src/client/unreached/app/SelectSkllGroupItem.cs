/*
 * Shows one skill group as a row and broadcasts its number on a click. Awake finds the text that
 * SetItem writes, so it has to run first.
 */
namespace Game;

/// <summary>A group of skills to choose from while a role is made.</summary>
public class SelectSkllGroupItem : Behaviour
{
    private const int CaptionText = 530361;
    /// <summary>
    /// Row 2 is placed at y = 120.
    /// </summary>
    private const float Height = 60;

    public int useSkillGroup;

    private Text skillDesc;

    public void SetItem(int useGroup, int index)
    {
        useSkillGroup = useGroup;
        skillDesc.Content = Words.Of(CaptionText, useGroup);
        ((RectTransform)Transform).AnchoredPosition = new Vector2(0, index * Height);
    }

    protected override void Awake()
    {
        skillDesc = Transform.Find("TextSkill")!.GetComponent<Text>()!;
        GetComponent<ButtonCustom>()!.onClickCustom = _ => EventDispatcher.Broadcast(EventNames.OnGetSelectSkillUseGroup, useSkillGroup);
    }
}
