using GameData;
using Package;

namespace Game;

/// <summary>The role's way to a mine, into it, and up again when it has fallen.</summary>
public partial class GuildWarManager
{
    private const int ChallengeText = 515068;
    private const int NoNewsText = 515111;
    private const int CancelText = 621272;
    private const int ConfirmText = 621271;

    private const int DeadTitle = 530076;
    private const int DeadText = 530073;
    private const int DeadTimeText = 530074;
    private const int DeadButton = 530075;

    /// <summary>Seconds after which who has fallen is taken back to the city.</summary>
    private const int DeadTime = 5;

    private TimeCountDown? countDown;

    /// <summary>The role stands at this mine; 0 at none.</summary>
    public int MineEnteredID { get; set; }

    public bool IsWaitForUI => MineEnteredID > 0;

    public bool IsNavToMine { get; set; }

    public int NavToMineID { get; set; }

    public bool CheckIsNavToMine() => IsNavToMine;

    /// <summary>Walks to a mine; who fights stays where he is.</summary>
    public void NavToMine(int id)
    {
        if (GameTables.Instance.Row<JunTuanZhanCaiJi>(id)?.CoordinatePoint is not [var x, _, var z, ..])
        {
            return;
        }
        (IsNavToMine, NavToMineID) = (true, id);
        if (EntityWorld.Instance.EntSelf is { IsInBattle: false } self)
        {
            self.NavToSameScenePoint(x * 0.01f, z * 0.01f, 0, static () => { });
        }
    }

    public void StopNavToMine()
    {
        (IsNavToMine, NavToMineID) = (false, 0);
        EntityWorld.Instance.EntSelf?.StopNavigation();
    }

    /// <summary>The role has come to a mine.</summary>
    public void ShowChallengeUI(int id)
    {
        if (FindBrief(id) == null)
        {
            Toast.Show(NoNewsText);
            return;
        }
        if (IsNavToMine && NavToMineID == id)
        {
            StopNavToMine();
        }
        MineEnteredID = id;
        TownUI.Instance?.ShowGuildWarBubble(true, OnClickChallengeUI);
    }

    public void HideChallengeUI()
    {
        MineEnteredID = 0;
        TownUI.Instance?.ShowGuildWarBubble(false, null);
    }

    /// <summary>The role has left a mine. It may stand at another one already.</summary>
    public void CheckHideChallengeUI(int id)
    {
        if (id == MineEnteredID)
        {
            HideChallengeUI();
        }
    }

    /// <summary>Asks whether the role fights for the mine.</summary>
    public void OnClickChallengeUI()
    {
        if (GameTables.Instance.Row<JunTuanZhanDou>(MineEnteredID) is not { } row)
        {
            return;
        }
        var mine = MineEnteredID;
        Dialog.Ask(
            Words.Of(ChallengeText, row.CoordinateTime, GetAddResourceNumByID(mine), row.KillResource),
            () => SendEnterGuildBattleReq(mine),
            yesButton: ConfirmText,
            noButton: CancelText,
            canTapAway: false);
    }

    /// <summary>Says who it was; a moment later the role is back in the city.</summary>
    public void ShowDeadTipsInField(string killName)
    {
        RemoveDieCountDown();
        var message = Words.Of(DeadText, killName);
        DialogBoxUIViewModel.Instance.ShowAsConfirm(
            Words.Of(DeadTitle), Describe(DeadTime), LeaveAsDead, LeaveAsDead, isClickMask: false, nameC: Words.Of(DeadButton));
        countDown = new TimeCountDown(
            DeadTime,
            TimeFormat.SECOND,
            () =>
            {
                if (countDown is { } running && DialogBoxUIViewModel.m_instance is { } box && box)
                {
                    box.Content = Describe(running.GetSeconds());
                }
            },
            () =>
            {
                UIManagerControl.Instance.HideUI("DialogBoxUI");
                LeaveAsDead();
            },
            true);

        string Describe(int seconds) => message + Words.Of(DeadTimeText, seconds);
    }

    public void RemoveDieCountDown()
    {
        countDown?.Dispose();
        countDown = null;
    }

    /// <summary>The result leads out whoever has just fallen, too.</summary>
    private void TakeBackDeadTips()
    {
        if (countDown != null)
        {
            RemoveDieCountDown();
            UIManagerControl.Instance.HideUI("DialogBoxUI");
        }
    }

    /// <summary>Who still lies sees how long.</summary>
    public void TryShowReliveUI()
    {
        var left = RoleReliveTime - TimeManager.Instance.PreciseServerSecond;
        if (RoleReliveTime >= 0 && left > 0)
        {
            GuildWarReliveUI.OpenView()?.SetCountDown(left);
        }
    }

    /// <summary>Pays for getting up at once.</summary>
    public void SendReliveInGuildWarReq() => VitalSend(new ReliveInGuildWarReq());

    private void AddStepListeners()
    {
        Answer<ReliveInGuildWarRes>(static _ => UIManagerControl.Instance.HideUI("GuildWarReliveUI"));
        Answer<GuildBattleWarResultNty>(OnGuildBattleWarResultNty);
        Listen<int>(GuildWarMineNPCBehavior.OnEnterNPC, ShowChallengeUI);
        Listen<int>(GuildWarMineNPCBehavior.OnExitNPC, CheckHideChallengeUI);
        Listen(SceneManagerEvent.ClearSceneDependentLogic, () =>
        {
            MineEnteredID = 0;
            if (IsNavToMine)
            {
                StopNavToMine();
            }
        });
        Listen<int>(SceneManagerEvent.LoadSceneEnd, scene =>
        {
            if (MySceneManager.IsGuildWarCityScene(scene))
            {
                TryShowReliveUI();
            }
        });
    }

    private void OnGuildBattleWarResultNty(GuildBattleWarResultNty down)
    {
        if (InstanceManager.CurrentInstanceType != InstanceType.GuildWar)
        {
            return;
        }
        if (down.battleEnd)
        {
            GuildWarInstance.Instance.GetInstanceResult(down);
        }
        if (down.hp < 1)
        {
            ShowDeadTipsInField(down.killerName);
        }
    }

    private void LeaveAsDead()
    {
        RemoveDieCountDown();
        SendLeaveGuildBattleReq();
    }
}
