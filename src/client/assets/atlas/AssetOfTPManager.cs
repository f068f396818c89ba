namespace Game;

public partial class AssetManager
{
    /// <summary>
    /// The registered atlases, and how many images show a sprite of each. Counts go by the name of the atlas texture.
    /// </summary>
    public class AssetOfTPManager
    {
        private static readonly Dictionary<string, Dictionary<string, SpriteRenderer>> m_atlas_uisprites = new();
        private static readonly List<string> delete_list = new();

        /// <summary>Names that were asked for in vain, to be told once.</summary>
        private static readonly HashSet<string> missing = [ResourceManagerBase.NullIconName];

        private static readonly Dictionary<string, int> m_reference_atlas = new();

        public static AssetOfTPManager Instance { get; } = new();

        /// <summary>Called with the other managers; atlases register on first use.</summary>
        public void Init()
        {
        }

        public void LoadAtlas(string atlas_no_suffix, Action<bool> finish_callback) =>
            TPAtlasLoader.LoadAtlasToSprites(atlas_no_suffix, sprites =>
            {
                AddToUiSprites(atlas_no_suffix, sprites);
                finish_callback?.Invoke(sprites != null);
            });

        /// <summary>One after another, each on a timer tick of its own; atlases in the cache are passed over.</summary>
        public void LoadAtlas(IReadOnlyList<string>? list, Action finish_callback, int index)
        {
            for (; list != null && index < list.Count; index++)
            {
                var name = list[index];
                if (string.IsNullOrEmpty(name) || TPAtlasLoader.IsInPool(name))
                {
                    continue;
                }
                var next = index + 1;
                TimerHeap.AddTimer(0, 0, () => LoadAtlas(name, _ => LoadAtlas(list, finish_callback, next)));
                return;
            }
            finish_callback?.Invoke();
        }

        public void LoadAtlasNow(string atlas_no_suffix) => AddToUiSprites(atlas_no_suffix, TPAtlasLoader.LoadAtlasNow(atlas_no_suffix));

        public void AddToUiSprites(string src, Dictionary<string, SpriteRenderer>? sprites)
        {
            if (sprites == null)
            {
                return;
            }
            src = src.ToLowerInvariant();
            if (m_atlas_uisprites.TryAdd(src, sprites))
            {
                InitReference(ConstTP.src_To_suffix_atlas(src));
                AddAssetRef(ConstTP.src_To_suffix_prefab(src));
            }
        }

        /// <summary>Loads the sprite's atlas where needed; the placeholder stands in for what there is not.</summary>
        public SpriteRenderer? GetSpriteRenderer(string? sprite_name)
        {
            if (string.IsNullOrEmpty(sprite_name))
            {
                return null;
            }
            var name = GameDataUtils.SplitString4Dot0(sprite_name);
            var found = GetSpriteRendererIfExist(name);
            if (found == null && FileSystem.HasKey(name))
            {
                LoadAtlasNow(FileSystem.GetPath(name, ""));
                found = GetSpriteRendererIfExist(name);
            }
            if (found == null && missing.Add(name))
            {
                Log.Error($"there is no picture '{name}'");
            }
            return found != null ? found : GetSpriteRendererIfExist(ResourceManagerBase.NullIconName);
        }

        public SpriteRenderer? GetSpriteRendererIfExist(string sprite_name)
        {
            var atlas = FileSystem.GetPath(sprite_name, "").ToLowerInvariant();
            return atlas.Length == 0 ? null : m_atlas_uisprites.GetValueOrDefault(atlas)?.GetValueOrDefault(sprite_name);
        }

        public void AddReferenceCount(Image? image)
        {
            if (TextureName(image != null ? image.Sprite : null) is { } name)
            {
                AddReferenceCount(name);
            }
        }

        public void AddReferenceCount(SpriteRenderer? carrier)
        {
            if (TextureName(carrier != null ? carrier.Sprite : null) is { } name)
            {
                AddReferenceCount(name);
            }
        }

        public void AddReferenceCount(string name) => Count(name, 1);

        public void MinusReferenceCount(Image? image)
        {
            if (TextureName(image != null ? image.Sprite : null) is { } name)
            {
                MinusReferenceCount(name);
            }
        }

        /// <summary>An atlas that was never counted starts at zero here, and goes at the next release.</summary>
        public void MinusReferenceCount(string name)
        {
            if (m_reference_atlas.ContainsKey(name.ToLowerInvariant()))
            {
                Count(name, -1);
            }
            else
            {
                InitReference(name);
            }
        }

        public void InitReference(string name)
        {
            name = name.ToLowerInvariant();
            if (!ResourceRegulation.is_inwhite_uiatlas(name))
            {
                m_reference_atlas.TryAdd(name, 0);
            }
        }

        public void ReleaseNoRef()
        {
            delete_list.Clear();
            foreach (var (name, count) in m_reference_atlas)
            {
                if (count < 1 && !ResourceRegulation.is_inwhite_uiatlas(name))
                {
                    delete_list.Add(name);
                }
            }
            foreach (var name in delete_list)
            {
                m_reference_atlas.Remove(name);
                ReleaseAtlas(ConstTP.suffix_atlas_To_src(name));
            }
        }

        public void ReleaseAtlas(string src)
        {
            src = src.ToLowerInvariant();
            m_reference_atlas.Remove(ConstTP.src_To_suffix_atlas(src));
            m_atlas_uisprites.Remove(src);
            MinusAssetRef(ConstTP.src_To_suffix_prefab(src));
        }

        public void ReleaseAll()
        {
            foreach (var src in m_atlas_uisprites.Keys)
            {
                MinusAssetRef(ConstTP.src_To_suffix_prefab(src));
            }
            m_atlas_uisprites.Clear();
            m_reference_atlas.Clear();
        }

        public void PrintMessage()
        {
            Log.Error("m_atlas_uisprites: count = " + m_atlas_uisprites.Count);
            foreach (var (atlas, sprites) in m_atlas_uisprites)
            {
                Log.Error($"========>m_atlas_uisprites key = {atlas}, value = {sprites.Count}");
            }
        }

        public void PrintMessageRef()
        {
            foreach (var (name, count) in m_reference_atlas)
            {
                Log.Error($"========>reference key = {name}, value = {count}");
            }
        }

        private static string? TextureName(Sprite? sprite) => sprite != null && sprite.Texture != null ? sprite.Texture.Name : null;

        private static void Count(string name, int change)
        {
            name = name.ToLowerInvariant();
            if (!ResourceRegulation.is_inwhite_uiatlas(name))
            {
                m_reference_atlas[name] = m_reference_atlas.GetValueOrDefault(name) + change;
            }
        }
    }
}
