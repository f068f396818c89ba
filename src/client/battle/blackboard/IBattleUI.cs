namespace Game;

/// <summary>
/// What the interface over a fight is told. It reads the whole <see cref="BattleBlackboard"/> when it opens and hears of
/// every change from then on. Skills go by their buttons.
/// </summary>
public interface IBattleUI
{
    /// <summary>The player's role fights by itself.</summary>
    bool IsInAuto { get; set; }

    /// <summary>Holds that switch where it is.</summary>
    bool IsPauseCheck { get; set; }

    /// <summary>What the button does that ends the stay; null for nothing.</summary>
    Action? BtnQuitAction { get; set; }

    void SetSelfHead(int icon);

    void SetSelfLevel(int level);

    void SetSelfName(string name);

    void SetSelfVipLv(int vipLevel);

    void SetSelfFighting(long fighting);

    void SetSelfHP(long curHp, long hpLmt);

    void SetSelfFuse(bool isFuse);

    void SetSelfActPoint(int actPoint);

    void SetCombo(bool isShow, int combo);

    void AddSkill(int index, int iconID);

    void RemoveSkill(int index);

    void ClearSkill();

    /// <summary>Whether the action points suffice.</summary>
    void SetSkillEnable(int index, bool isEnable);

    /// <summary>The skill has just been used.</summary>
    void SetClick(int skillIndex);

    /// <param name="time">milliseconds from beginning to end</param>
    /// <param name="percentage">what is left of them, of 1</param>
    void SetSkillCD(int index, float time, float percentage);

    void ResetSkillCD(int index);

    void ClearSkillCD();

    /// <summary>How long a pet stays, as for the skills.</summary>
    void SetPetCountDown(int index, float time, float percentage);

    void ResetPetCountDown(int index);

    // Team mates, by their places.

    void SetPlayerID(int index, long id);

    void SetPlayerHead(int index, int icon);

    void SetPlayerName(int index, string name);

    void SetPlayerLevel(int index, int level);

    void SetPlayerVipLv(int index, int vipLv);

    void SetPlayerHp(int index, long hp, long hpLmt);

    void SetBossDead();
}
