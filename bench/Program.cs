switch (args.FirstOrDefault())
{
    case "gallery":
        Gallery.Run(args.ElementAtOrDefault(1) ?? "gallery.png");
        break;
    case "net":
        NetworkBench.Run();
        break;
    default:
        Console.WriteLine("usage: gallery [picture.png] | net");
        break;
}
