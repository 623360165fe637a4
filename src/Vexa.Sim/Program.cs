using Vexa.Sim.Players;

switch (args)
{
    case ["players", .. string[] arguments]:
        return PlayerPoolCommand.Run(arguments);
    default:
        Console.Error.WriteLine("Commands: players FILE [SEED]");
        return 1;
}
