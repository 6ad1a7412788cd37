Console.WriteLine("Zuvanta");
