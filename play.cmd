@echo off
rem Starts the game, and builds it first if anything has changed. Arguments go to the game.
dotnet --version >nul 2>nul || (echo The game needs the .NET 10 SDK: https://dotnet.microsoft.com & pause & exit /b 1)
echo Building the game...
set publish=dotnet publish "%~dp0src\game" -c Release -o "%~dp0build\game" --nologo -v quiet -clp:NoSummary
rem Compiled ahead, the game starts sooner. What does that is a package of its own, which may be out of reach.
%publish% -p:PublishReadyToRun=true >nul || %publish% || (pause & exit /b 1)
start "" "%~dp0build\game\Zuvanta.exe" %*
