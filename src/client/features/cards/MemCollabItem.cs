using GameData;

namespace Game;

/// <summary>A card of the board. Its back lies over its picture until half of a turn is done.</summary>
public class MemCollabItem : BaseUIBehaviour
{
    private Animator m_animator;
    private ButtonCustom m_button;

    public enum PLAY_ANIM
    {
        Back_To_Front = 0,
        Front_To_Back = 1,
        Front_To_Hide = 2,
    }

    public void Show(int card, bool isGone, Action turn)
    {
        m_button.Enabled = !isGone;
        m_button.onClickCustom = _ => turn();
        m_animator.Play(isGone ? "Gone" : "Rest");
        ShowPart("Background", true);
        ResourceManager.SetSprite(FindComponent<Image>("Pet"), GameDataUtils.GetIcon(GameTables.Instance.Row<ChongWuLianLianKan>(card)?.picture ?? 0));
    }

    public void SetAnimation(PLAY_ANIM pa)
    {
        m_button.Enabled = pa == PLAY_ANIM.Front_To_Back;
        m_animator.Play(pa switch
        {
            PLAY_ANIM.Back_To_Front => "B2F",
            PLAY_ANIM.Front_To_Back => "F2B",
            _ => "F2H",
        });
    }

    /// <summary>The clips call these when the card stands on its edge.</summary>
    public void B2F_Half() => ShowPart("Background", false);

    public void F2B_Half() => ShowPart("Background", true);

    protected override void InitUI()
    {
        base.InitUI();
        m_animator = GetComponent<Animator>()!;
        m_button = GetComponent<ButtonCustom>()!;
    }
}
