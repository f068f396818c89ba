/*
 * Pairs an event's name with one untyped value, which receivers must cast.
 */
namespace Game;

public class NotiData(string name, object param)
{
    public string evName = name;
    public object evParam = param;
}
