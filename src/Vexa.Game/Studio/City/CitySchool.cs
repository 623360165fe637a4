namespace Vexa.Game.Studio;

/// <summary>What the players of the street clubs learn, and what it costs.</summary>
internal static class CitySchool
{
    /// <summary>Takes the price of a lesson. What it taught comes with the next team that the coach sends.</summary>
    public static void Sell(StudioRequest request, CityRecord record, MpCityTeam club)
    {
        int price = request.GetInt("transationAmount");
        if (club.GetPlayerById(request["playerId"]) is not { } player
            || price < 1
            || !Enumerable.Range(0, MpCityPlayer.RatingsCount).Any(rating => club.GetTrainingPrice(player.GetRating(rating)) == price))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        club.TrainingPoints = CityDesk.Pay(club.TrainingPoints, price);
        record.PaidTrainings.Add(new CityTraining(player.Id, price));
    }

    /// <summary>Every new point of a rating was paid for. What was paid and never learned is given back.</summary>
    public static void Check(MpCityTeam sent, CityRecord record, MpCityTeam club)
    {
        foreach (MpCityPlayer player in sent.ListPlayers)
        {
            MpCityPlayer known = club.GetPlayerById(player.Id) ?? throw new StudioRefusal("studio_refused_city_known");
            for (int i = 0; i < MpCityPlayer.RatingsCount; i++)
            {
                for (int rating = known.GetRating(i); rating < player.GetRating(i); rating++)
                {
                    if (!record.PaidTrainings.Remove(new CityTraining(player.Id, club.GetTrainingPrice(rating))))
                    {
                        throw new StudioRefusal("studio_refused_city_rating");
                    }
                }
            }
        }

        club.TrainingPoints += record.PaidTrainings.Sum(training => training.Price);
        record.PaidTrainings.Clear();
    }
}
