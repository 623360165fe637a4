namespace Vexa.Sim;

/// <summary>Those who answer for a part of the game, each by the name that the command line knows. What they find stands in a book of its own for each.</summary>
internal sealed class Rooms<TBook>(params (string Name, Func<TBook, Task> Ask)[] rooms) where TBook : IRoomBook, new()
{
    /// <param name="names">Of the rooms that are asked; all without any.</param>
    public async Task<int> Ask(string[] names)
    {
        if (names.Except(rooms.Select(room => room.Name)).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"Nobody answers for \"{unknown}\". There are {string.Join(", ", rooms.Select(room => room.Name))}.");
            return 2;
        }

        bool isSound = true;
        foreach ((string name, Func<TBook, Task> ask) in rooms.Where(room => names.Length == 0 || names.Contains(room.Name)))
        {
            TBook book = new();
            await ask(book);
            Console.WriteLine(name);
            book.Print();
            isSound &= book.IsSound;
        }

        return isSound ? 0 : 1;
    }
}
