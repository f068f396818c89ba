using Package;

namespace Game;

/// <summary>Which answer belongs to which request: to …Req it is …Res. What doesn't keep to that stands here.</summary>
public static class AnswerTypes
{
    internal static readonly Dictionary<Type, Type?> Others = new()
    {
        [typeof(AbroadKorrinTimeReq)] = typeof(KorrinTimeRes),
        [typeof(AcceptDebrisReq)] = typeof(AccepttDebrisRes),
        [typeof(GetGiftReq)] = typeof(GetGiftResultNty),
        [typeof(GetRankInfoReq)] = typeof(GetRanInfoRes),
        [typeof(GetVitalityRank)] = typeof(GetVitalityRankRes),
        [typeof(GetWingWashInfo)] = typeof(GetWingWashInfoRes),
        [typeof(KillingTowerPeepDungeonDestoryReq)] = typeof(KillingTowerPeepDungeonLeaveRes),
        [typeof(MonthCardTimeReq)] = typeof(MonthCardInfoPush),
        [typeof(ReqRefineBody)] = typeof(ResRefineBody),
        [typeof(VipShopRefreshReq)] = typeof(VipShopInfoRes),
        [typeof(YokeInfoReq)] = typeof(PushYokeInfo),

        // Others may have to be asked or waited for first.
        [typeof(ChallengeWildBossReq)] = null,
        [typeof(KillingTowerChallengeDoorReq)] = null,

        // Nobody waits for an answer: the server only notes it, or answers with news.
        [typeof(BackToOriginServiceReq)] = null,
        [typeof(CleanUpReq)] = null,
        [typeof(EvaluationRewardReq)] = null,
        [typeof(FirstOpenReq)] = null,
        [typeof(GetCrossGuildWarInfoReq)] = null,
        [typeof(LookTitleReq)] = null,
        [typeof(RankInfoReq)] = null,
        [typeof(SaveGuideInfoReq)] = null,
        [typeof(SaveNotCompleteReq)] = null,
        [typeof(TeamEnterCrossServiceAnswerReq)] = null,
        [typeof(UpdateGTTokenReq)] = null,
    };

    private static readonly Dictionary<Type, Type?> Found = new(Others);

    /// <summary>Null where nobody waits for one, as to reports and news. Main thread only.</summary>
    public static Type? Of(Type request)
    {
        if (!Found.TryGetValue(request, out var answer))
        {
            answer = request.Name.EndsWith("Req", StringComparison.Ordinal)
                ? request.Assembly.GetType($"{request.FullName![..^3]}Res")
                : null;
            Found.Add(request, answer);
        }
        return answer;
    }
}
