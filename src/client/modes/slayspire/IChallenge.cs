namespace Game;

/// <summary>What a view needs that gathers a team for a fight, whoever plans that fight.</summary>
public interface IChallenge
{
    void CreateTeamReq();

    void DisbandTeamReq();

    /// <summary>The floor or grade that the fight stands at.</summary>
    int GetChaLevel();

    /// <summary>Places beside the player's own.</summary>
    int GetAssistList();
}
