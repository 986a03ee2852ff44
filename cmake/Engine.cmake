# Everything that plays without a window: one library of objects, so that no source file is left out by the linker
# (one that holds nothing but a list of saved fields would be).
file(GLOB sports CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR} ${CMAKE_SOURCE_DIR}/sports/*)
list(FILTER sports EXCLUDE REGEX "\\.")
set(ENGINE_FOLDERS platform league core sports ${sports} narrative career progression online)
set(engine_sources)
foreach(folder ${ENGINE_FOLDERS})
    file(GLOB sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/${folder}/*.h ${CMAKE_SOURCE_DIR}/${folder}/*.cpp)
    list(APPEND engine_sources ${sources})
endforeach()

# What the interface and the tests need to compile against the engine.
add_library(engine_api INTERFACE)
list(TRANSFORM ENGINE_FOLDERS PREPEND ${CMAKE_SOURCE_DIR}/ OUTPUT_VARIABLE engine_includes)
target_include_directories(engine_api INTERFACE ${engine_includes})
target_link_libraries(engine_api INTERFACE Qt6::Core Qt6::Network Qt6::Concurrent QCoro6::Core QCoro6::Network)

# The JSON resources travel inside the program, under the paths the engine asks for.
file(GLOB_RECURSE data CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR} ${CMAKE_SOURCE_DIR}/Data/*)
set(qrc "<RCC><qresource prefix=\"/\">\n")
foreach(file ${data})
    string(APPEND qrc "<file alias=\"${file}\">${CMAKE_SOURCE_DIR}/${file}</file>\n")
endforeach()
file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/data.qrc CONTENT "${qrc}</qresource></RCC>\n" @ONLY)
qt_add_resources(data_source ${CMAKE_BINARY_DIR}/data.qrc)

add_library(engine OBJECT ${engine_sources} ${data_source})
set_target_properties(engine PROPERTIES AUTOMOC ON)
target_link_libraries(engine PUBLIC engine_api)
target_precompile_headers(engine PRIVATE
    <QDateTime> <QHash> <QString> <QStringList> <algorithm> <cmath> <functional> <memory> <optional> <ranges> <vector>
    ${CMAKE_SOURCE_DIR}/platform/OrderedMap.h)

# Developers' programs.
file(GLOB tools CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tools/*.cpp)
foreach(source ${tools})
    get_filename_component(name ${source} NAME_WE)
    string(TOLOWER ${name} program)
    file(GLOB parts CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tools/${program}/*)
    add_executable(${program} ${source} ${parts})
    target_link_libraries(${program} PRIVATE engine)
    target_precompile_headers(${program} REUSE_FROM engine)
endforeach()

# The other coaches' world, a program of its own: the game starts it beside itself.
file(GLOB server CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/server/*.h ${CMAKE_SOURCE_DIR}/server/*.cpp)
list(REMOVE_ITEM server ${CMAKE_SOURCE_DIR}/server/main.cpp)
add_library(online_world OBJECT ${server})
target_include_directories(online_world PUBLIC ${CMAKE_SOURCE_DIR}/server)
target_link_libraries(online_world PUBLIC engine_api)
target_precompile_headers(online_world REUSE_FROM engine)
add_executable(quindrel-server ${CMAKE_SOURCE_DIR}/server/main.cpp)
target_link_libraries(quindrel-server PRIVATE engine online_world)
target_precompile_headers(quindrel-server REUSE_FROM engine)
