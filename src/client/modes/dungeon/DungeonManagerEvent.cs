namespace Game;

/// <summary>What is told about stages and what they give.</summary>
public static partial class DungeonManagerEvent
{
    public const string InstanceDataHaveChange = nameof(InstanceDataHaveChange);
    public const string OnMopUpDungeonRes = nameof(OnMopUpDungeonRes);
    public const string OnGetDropItems = nameof(OnGetDropItems);
    public const string PetDragDropItemOnDrag = nameof(PetDragDropItemOnDrag);
    public const string MopUpDungeonCallBack = nameof(MopUpDungeonCallBack);
    public const string OnGetResetChallengeTimesRes = nameof(OnGetResetChallengeTimesRes);
}
