using System.Collections;

namespace Game;

/// <summary>Finds every pair equal.</summary>
public class MyCompare : IComparer
{
    public int Compare(object? x, object? y) => 0;
}
