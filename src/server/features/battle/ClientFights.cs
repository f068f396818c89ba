using Package;

namespace Practice;

/// <summary>Fights that the client runs by itself. The server gives the skills of the career and believes what it is told.</summary>
public sealed class ClientFights : IFeature
{
    private const int Roll = 4180;

    /// <summary>By button; the career stands before them.</summary>
    private static readonly (int Button, int Skill)[] OfCareer = [(1, 101), (11, 111), (12, 112), (13, 113)];

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            var push = new PushFixedSkill { skills = { new BattleSkillInfo { skillIdx = 8, skillId = Roll } } };
            push.skills.AddRange(OfCareer.Select(skill => new BattleSkillInfo { skillIdx = skill.Button, skillId = player.Role.Career * 1000 + skill.Skill }));
            player.Send(push);
        };
        on.Request<BattleOperationReq, BattleOperationRes>((_, ask) => new BattleOperationRes { operationId = ask.operationId });
        on.Request<ClientDrvBattleCalcActPointReq, ClientDrvBattleCalcActPointRes>((_, _) => new ClientDrvBattleCalcActPointRes());
        on.Request<ClientDrvBattleEffectDmgReportReq, ClientDrvBattleEffectDmgReportRes>((_, _) => new ClientDrvBattleEffectDmgReportRes());
        on.Request<ClientDrvBattleBuffDmgReportReq, ClientDrvBattleBuffDmgReportRes>((_, _) => new ClientDrvBattleBuffDmgReportRes());
        on.Request<ClientDrvBattleDeathNty>((_, _) => { });
    }
}
