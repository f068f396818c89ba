namespace Engine;

/// <summary>
/// A component that says how large its object wants to be. Axis 0 is the width, 1 the height; negative means no wish.
/// Heights are asked for after the widths are set.
/// </summary>
public interface ILayoutSize
{
    float GetMinSize(int axis) => -1;

    float GetPreferredSize(int axis) => -1;

    /// <summary>The share of spare room that it takes.</summary>
    float GetFlexibleSize(int axis) => -1;
}

internal interface ILayoutController
{
    /// <summary>Sets the size of its own object, or places and sizes of the children, along one axis.</summary>
    void Arrange(int axis);
}
