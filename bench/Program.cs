switch (args.FirstOrDefault())
{
    case "gallery":
        Gallery.Run(args.ElementAtOrDefault(1) ?? "gallery.png");
        break;
    default:
        Console.WriteLine("usage: gallery [picture.png]");
        break;
}
