namespace Game;

public partial class EntityWorld
{
    /// <summary>Held by whoever puts people into the pool or takes some.</summary>
    public readonly Lock PoolLock = new();

    /// <summary>Spare people of the town.</summary>
    public List<EntityCityPlayer> CityPlayerEntityPool { get; } = [];

    /// <summary>Makes people ahead of their need. Any thread may.</summary>
    public void FillCityPlayerEntityPool(int count)
    {
        lock (PoolLock)
        {
            while (CityPlayerEntityPool.Count < count)
            {
                CityPlayerEntityPool.Add(new EntityCityPlayer());
            }
        }
    }

    private EntityCityPlayer GetACityPlayer()
    {
        lock (PoolLock)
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
