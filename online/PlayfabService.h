#pragma once

// The user's account with the game's service.
class PlayfabService {
public:
    static PlayfabService& Instance() { static PlayfabService service; return service; }
    void Login() {}
};
