Console.WriteLine("VeskaTCG");
