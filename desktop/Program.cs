using VeskaTCG.Desktop;

return Launcher.Run(args, StartHooks.All);
