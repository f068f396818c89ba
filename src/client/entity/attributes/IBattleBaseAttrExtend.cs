namespace GameData;

/// <summary>Numbers of somebody who lays buffs on others.</summary>
public interface IBattleBaseAttrExtend : IStandardBaseAttrExtend
{
    /// <summary>Null for somebody who can lay none.</summary>
    BuffCtrlAttrs? GetBuffCtrlAttrs(int elementType);

    void SetBuffCtrlAttrs(BuffCtrlAttrs attrs);
}
