/*
 * Pairs a text with a scene object; both are null until assigned.
 */
namespace Game;

public class Injection
{
    public string name;
    public SceneObject value;
}
