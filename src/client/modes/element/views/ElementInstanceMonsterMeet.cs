using GameData;
using Package;

namespace Game;

/// <summary>Somebody stands on the next block: who it is, and the pets that would go along.</summary>
public class ElementInstanceMonsterMeet : UIBase<ElementInstanceMonsterMeet>
{
    private const int Title = 502266;
    private const int Text = 502315;

    private string blockID = "";

    public static void Open(BlockInfo block)
    {
        if (InstanceManagerUI.OpenElementInstanceMonsterMeet() is ElementInstanceMonsterMeet view)
        {
            view.blockID = block.blockId;
            view.RefreshUI(block.incidentTypeId);
        }
    }

    public void RefreshUI(int typeID) => SetText("TextDes", Words.Of(Text).Replace("{s1}", DataReader<YGuaiWuKu>.Get(typeID)?.Name));

    protected override void InitUI()
    {
        base.InitUI();
        SetText("TextMineName", Words.Of(Title));
        OnSingle("BtnFight", OnClickBtnFight);
    }

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
    }

    private void OnClickBtnFight()
    {
        var manager = ElementInstanceManager.Instance;
        if (manager.m_elementCopyLoginPush is { exploreEnergy: < 1 })
        {
            manager.BuyRecovery();
        }
        else if (!InstanceManagerUI.IsPetLimit())
        {
            manager.SendStartToFightReq(blockID, Close);
        }
    }
}
