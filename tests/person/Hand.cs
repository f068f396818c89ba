#nullable enable
using System.Numerics;
using Engine;

namespace Play;

/// <summary>Tells the engine directly what happens to the mouse and the keyboard.</summary>
public class Hand
{
    /// <param name="point">in pixels from the lower left corner</param>
    public virtual void Move(Vector2 point) => Input.MovePointer(point);

    public virtual void Press() => Input.PressPointer();

    public virtual void Release() => Input.ReleasePointer();

    public virtual void Press(Key key) => Input.PressKey(key);

    public virtual void Release(Key key) => Input.ReleaseKey(key);

    public virtual void Type(char letter) => Input.Type(letter.ToString());
}
