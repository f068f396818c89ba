using Package;

namespace Game;

/// <summary>What the manager of a mode does whose fights are entered as a team.</summary>
public interface ITeamRuleManager
{
    void Init();

    void Release();

    /// <summary>The server looks for others to fight with.</summary>
    /// <param name="countDown">seconds that it takes its time</param>
    void OnMatchRes(int countDown, bool isOrder, Action? callBack);

    /// <summary>The server lets the team in, if all agree.</summary>
    void OnChallengeRes();

    /// <param name="systemID">the feature that asks for it</param>
    void OnMakeTeam(DungeonType.ENUM dungeonType, List<int> dungeonParams, int systemID);

    /// <summary>Nobody was found.</summary>
    void OnMatchFailedCallBack();
}
