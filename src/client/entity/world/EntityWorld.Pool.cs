namespace Game;

public partial class EntityWorld
{
    /// <summary>Held by whoever puts people into the pool or takes some.</summary>
    private readonly Lock cityPlayerEntityPoolLock = new();

    /// <summary>Spare people of the town.</summary>
    public List<EntityCityPlayer> CityPlayerEntityPool { get; } = [];

    /// <summary>Makes people ahead of their need. Any thread may.</summary>
    public void FillCityPlayerEntityPool(int count)
    {
        lock (cityPlayerEntityPoolLock)
        {
            while (CityPlayerEntityPool.Count < count)
            {
                CityPlayerEntityPool.Add(new EntityCityPlayer());
            }
        }
    }

    /// <param name="oldID">the id that it was known by</param>
    public void ReuseCityPlayer(EntityCityPlayer entity, long oldID)
    {
        Remove(entity, oldID);
        lock (cityPlayerEntityPoolLock)
        {
            CityPlayerEntityPool.Add(entity);
        }
    }

    private EntityCityPlayer GetACityPlayer()
    {
        lock (cityPlayerEntityPoolLock)
        {
            if (CityPlayerEntityPool.Count == 0)
            {
                return new EntityCityPlayer();
            }
            var player = CityPlayerEntityPool[0];
            CityPlayerEntityPool.RemoveAt(0);
            return player;
        }
    }
}
