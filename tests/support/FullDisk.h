#pragma once
#include <csignal>
#include <sys/resource.h>

// While it lives no file can be longer than so many bytes.
class FullDisk {
public:
    explicit FullDisk(rlim_t longest = 0) {
        getrlimit(RLIMIT_FSIZE, &usual);
        const rlimit little{longest, usual.rlim_max};
        setrlimit(RLIMIT_FSIZE, &little);
    }
    ~FullDisk() {
        setrlimit(RLIMIT_FSIZE, &usual);
        std::signal(SIGXFSZ, onSignal);
    }
    FullDisk(const FullDisk&) = delete;

private:
    rlimit usual;
    void (*const onSignal)(int) = std::signal(SIGXFSZ, SIG_IGN);
};
