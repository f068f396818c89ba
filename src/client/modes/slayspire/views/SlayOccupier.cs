using Package;

namespace Game;

/// <summary>A look at an ore point: who holds it and for how long, what he has gathered, and which pets he has.</summary>
public class SlayOccupier : UIBase<SlayOccupier>
{
    /// <summary>Seconds after which an ore point is exhausted.</summary>
    private const int MAX_TIME = 14400;

    private const int TimeText = 205000021;

    private readonly List<ChangePetChooseUnit> m_PetUnitList = [];
    private ListPool m_RewardListPool;
    private int m_CurSec;
    private uint m_timer;

    public static void OpenSlayPeepInfoUI(KillTowerResourceInfo data) => OpenView()?.SetData(data);

    public void SetData(KillTowerResourceInfo peepRes)
    {
        if (SlaySpireManager.Instance.DoorResInfo is { } holder)
        {
            FindComponent<SlayPlayerInfo>("HeadInfo").SetHeadInfo(holder);
        }
        OccupierCountDown(peepRes.captureTime);
        m_RewardListPool.ShowOre(peepRes.curItemInfo);
        for (var i = 0; i < m_PetUnitList.Count; i++)
        {
            var pet = peepRes.petList.ElementAtOrDefault(i);
            m_PetUnitList[i].Show(pet == null ? null : new PetInfo { petId = pet.petId, star = pet.petStar }, false);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_RewardListPool = FindComponent<ListPool>("SlayRewardList");
        m_PetUnitList.AddRange([FindComponent<ChangePetChooseUnit>("Pet1"), FindComponent<ChangePetChooseUnit>("Pet2"), FindComponent<ChangePetChooseUnit>("Pet3")]);
    }

    protected override void OnDisable()
    {
        TimerHeap.DelTimer(m_timer);
        base.OnDisable();
    }

    private void OccupierCountDown(int sec)
    {
        TimerHeap.DelTimer(m_timer);
        m_CurSec = sec;
        m_timer = TimerHeap.AddTimer(0, 1000, () =>
        {
            m_CurSec = Math.Min(m_CurSec + 1, MAX_TIME);
            SetText("label3", Words.Of(TimeText, TimeConverter.GetTime(m_CurSec, TimeFormat.HHMMSS)));
        });
    }
}
