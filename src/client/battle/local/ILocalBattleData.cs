using GameData;
using Package;

namespace Game;

/// <summary>The buffs and fusions of a fight that the client runs.</summary>
public interface ILocalBattleData
{
    /// <summary>False while the fight is held: nobody is hurt or healed.</summary>
    bool IsEnableCalculate { get; set; }

    void Update(float deltaTime);

    void AddGlobalBuff(EntityParent target);

    void AppClearBuff(long targetID);

    bool CheckBuffByTargetIDAndBuffID(long targetID, int buffID);

    /// <summary>Whether another buff of the same kind lies on the target.</summary>
    bool CheckBuffTypeContainOther(Buff buffData, long targetID);

    List<ClientDrvBuffInfo> MakeClientDrvBuffInfo(long id);

    void AppClearFuse(long targetID, bool isDeadDefuse);
}
