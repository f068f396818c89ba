/*
 * Trains talents and shows the skill points left. Counts from the server end in the longer
 * SetSkillPoint, which stores the number in m_ExtraInfos, replaces the countdown, writes
 * SkillPointInfo and sets the buy button. Answers that bring a count without a time use the
 * shorter one.
 */
using GameData;
using Package;

namespace Game;

/// <summary>Talents, and the points that they take. The server counts them and gives new ones with time.</summary>
public partial class PetManager
{
    private const int PointsText = 530119;
    private const int UntilNextText = 530120;
    private const int FullText = 530121;
    private const string TimeColor = "FF6800";

    private TimeCountDown? m_timeCDOfSkillPoint;

    /// <summary>How many there are and when the next one comes.</summary>
    public string SkillPointInfo
    {
        get;
        private set
        {
            field = value;
            Window?.SkillPointInfo = value;
        }
    } = "";

    public int MaxSkillPoint => GameTables.Instance.Row<CChongWuSheZhi>("skillPoint")?.num ?? 0;

    public int GetSkillPoint() => m_ExtraInfos?.skillPoint ?? 0;

    public void SendPetTalentTrainReq(long uuid, int _talentId) =>
        VitalSend(new PetTalentTrainReq { petUUId = uuid, talentId = _talentId });

    public void SendPurchaseSkillPoint() => VitalSend(new PurchaseSkillPointReq());

    /// <summary>Points can be bought when there are none.</summary>
    public void SetSkillPointBtnBuy() => Window?.SPBtnBuyEnable = m_ExtraInfos is { skillPoint: 0 };

    private void OnPetTalentTrainRes(PetTalentTrainRes down)
    {
        Store(down.petInfo);
        SetSkillPoint(down.skillPoint);
        UpdatePetEvoUI();
        Window?.CheckPetEvoBadge();
    }

    /// <summary>
    /// The seconds left are read before the other overload disposes the countdown; with none
    /// running, 0 is passed and no new countdown starts.
    /// </summary>
    private void SetSkillPoint(int skillPoint) => SetSkillPoint(skillPoint, m_timeCDOfSkillPoint is { IsStop: false } running ? running.GetSeconds() : 0);

    private void SetSkillPoint(int skillPoint, int residueRecoverTime)
    {
        m_ExtraInfos?.skillPoint = skillPoint;
        m_timeCDOfSkillPoint?.Dispose();
        m_timeCDOfSkillPoint = null;
        var points = Words.Of(PointsText) + skillPoint;
        // A full count wins over the time: with a maximum of 20, 20 shows the full text, 19 with 0
        // seconds just the number, and 19 with 90 seconds a countdown.
        if (skillPoint >= MaxSkillPoint || residueRecoverTime <= 0)
        {
            SkillPointInfo = skillPoint >= MaxSkillPoint ? points + Words.Of(FullText) : points;
        }
        else
        {
            m_timeCDOfSkillPoint = new TimeCountDown(residueRecoverTime, TimeFormat.MMSS, ShowTime, ShowTime, true);
            ShowTime();
        }
        SetSkillPointBtnBuy();

        // Reads the field on each run, so the direct call has to follow the assignment.
        void ShowTime() => SkillPointInfo = $"{points} （{TextColorMgr.GetColor(m_timeCDOfSkillPoint!.GetTime(), TimeColor, "")}{Words.Of(UntilNextText)}）";
    }
}
