namespace GameData;

/// <summary>Numbers of somebody who lays buffs on others.</summary>
public interface IBattleBaseAttrExtend : IStandardBaseAttrExtend
{
    BuffCtrlAttrs GetBuffCtrlAttrs(int elementType);

    void SetBuffCtrlAttrs(BuffCtrlAttrs attrs);
}
