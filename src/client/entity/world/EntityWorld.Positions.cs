/*
 * Keeps a short history of positions with their scene, oldest first, and joins it into one text on
 * request.
 */
namespace Game;

/// <summary>Where the player's role was.</summary>
public partial class EntityWorld
{
    private const int maxPosRecord = 500;

    private readonly Queue<PosRecord> allPosRecord = new();

    public void AddPosRecord(long theID, Vector3 thePos, int theWay)
    {
        // Makes room before adding, so 500 is the most ever held.
        while (allPosRecord.Count >= maxPosRecord)
        {
            allPosRecord.Dequeue();
        }
        allPosRecord.Enqueue(new PosRecord(theID, MySceneManager.Instance.CurSceneID, thePos, theWay));
    }

    public string ShowAllPosState() => string.Concat(allPosRecord) + "\n";
}
