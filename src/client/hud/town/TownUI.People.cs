using GameData;

namespace Game;

/// <summary>What the people of the town offer when the role stands before them. Only the first function of each counts.</summary>
public partial class TownUI
{
    private const int NavFX = 1204;

    private static int fxNavID;

    /// <summary>Where effects stand that tell of the quests and of the way.</summary>
    public Transform FXNav;

    public void OnOpenNPCMenu(NPC? npcData)
    {
        switch (npcData?.function.FirstOrDefault())
        {
            case SystemID.ZeroTask:
                UpdateTaskBubble(true);
                break;
            case TransactionNPCManager.SystemId:
                ShowTransactionBubble(true, TransactionNPCManager.Instance.OnClickChallengeUI);
                break;
        }
    }

    public void OnCloseNPCMenu()
    {
        UpdateTaskBubble(false);
        ShowTransactionBubble(false, null);
    }

    /// <summary>The role has come to somebody.</summary>
    public void OnOpenNPCSystem(NPC? npcData)
    {
        switch (npcData?.function.FirstOrDefault())
        {
            case SystemID.ZeroTask when EntityWorld.Instance.EntSelf is { IsNavigating: true } || CityManager.Instance.NeedDelayEnterNPC:
                UIManagerControl.Instance.HideUI("ChatUI");
                LinkNavigationManager.OpenZeroTaskUI();
                break;
            case TransactionNPCManager.SystemId:
                TransactionNPCManager.Instance.OnClickChallengeUI();
                break;
        }
    }

    public void OnClickRandomNpcShop() => TransactionNPCManager.Instance.OnClickChallengeUI();

    public void OnClickStationaryNpcShop() => TransactionNPCManager.Instance.OnClickChallengeUI();

    public void CheckActiveNpcShopButton(bool isShow, int npcId)
    {
        if (npcId != 0 && GameTables.Instance.Row<NPC>(npcId)?.function.FirstOrDefault() == TransactionNPCManager.SystemId)
        {
            ShowTransactionBubble(isShow, isShow ? TransactionNPCManager.Instance.OnClickChallengeUI : null);
        }
    }

    /// <summary>The role walks by itself.</summary>
    public void BeginNav() => Attention.Draw(ref fxNavID, true, FXNav, NavFX, 2002, y: 200);

    public void EndNav() => Attention.End(ref fxNavID);

    private void AddPeopleListeners()
    {
        Listen(EventNames.BeginNav, BeginNav);
        Listen(EventNames.EndNav, EndNav);
        Listen<NPC>(EventNames.OpenNPCSystem, OnOpenNPCSystem);
        Listen<NPC>(EventNames.OpenNPCMenu, OnOpenNPCMenu);
        Listen(EventNames.CloseNPCMenu, OnCloseNPCMenu);
        Listen<bool, int>(EventNames.UpdateTalkBubble, UpdateTalkBubble);
    }
}
