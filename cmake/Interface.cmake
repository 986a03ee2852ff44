# A folder of screens is a QML module of its own: the file that registers its classes is compiled anew with each of
# its headers. FOLDER is its place below ui/, URI what templates import, the rest the modules whose classes it derives from.
set(UI_LIBRARIES)
function(add_ui folder uri)
    get_filename_component(name ${folder} NAME)
    set(library ui_${name})
    set(path ${CMAKE_SOURCE_DIR}/ui/${folder})
    file(GLOB sources CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR} ${path}/*.h ${path}/*.cpp)
    file(GLOB templates CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR} ${path}/*.qml)
    foreach(template ${templates})
        get_filename_component(file ${template} NAME)
        # A screen's template may carry its class's name, so it stays out of the module's types and is loaded by path.
        string(REGEX MATCH "Screen.qml$" is_screen ${file})
        set_source_files_properties(${template} PROPERTIES
            QT_RESOURCE_ALIAS ${file} QT_QML_SKIP_QMLDIR_ENTRY "${is_screen}")
    endforeach()

    qt_add_library(${library} STATIC)
    set_target_properties(${library} PROPERTIES AUTOMOC ON)
    qt_add_qml_module(${library} URI ${uri} VERSION 1.0 RESOURCE_PREFIX / DEPENDENCIES QtQuick ${ARGN}
        NO_CACHEGEN SOURCES ${sources} QML_FILES ${templates})
    # A new header alone would stay unknown to moc (CMake 3.25).
    if(NOT "${sources}" STREQUAL "${${library}_sources}")
        file(REMOVE ${CMAKE_BINARY_DIR}/${library}_autogen/timestamp)
        set(${library}_sources "${sources}" CACHE INTERNAL "")
    endif()
    # Headers are found wherever they lie: class names are unique in the whole program.
    target_include_directories(${library} PUBLIC ${path})
    target_link_libraries(${library} PUBLIC engine_api Qt6::Quick)
    if(NOT folder STREQUAL kit)
        target_link_libraries(${library} PUBLIC ui_kit)
    endif()
    if(UI_LIBRARIES MATCHES ui_framework)
        target_link_libraries(${library} PUBLIC ui_framework)
        target_precompile_headers(${library} REUSE_FROM ui_framework)
    endif()
    set(UI_LIBRARIES ${UI_LIBRARIES} ${library} ${library}plugin PARENT_SCOPE)
endfunction()

# Pictures are drawn from tables.
file(GLOB art CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/ui/art/*.h ${CMAKE_SOURCE_DIR}/ui/art/*.cpp)
add_library(ui_art STATIC ${art})
qt_add_resources(ui_art pictures PREFIX /art BASE ${CMAKE_SOURCE_DIR}/ui/art FILES ${CMAKE_SOURCE_DIR}/ui/art/pictures.txt)
target_include_directories(ui_art PUBLIC ${CMAKE_SOURCE_DIR}/ui/art)
target_link_libraries(ui_art PUBLIC Qt6::Quick)
target_link_libraries(pictures PRIVATE ui_art)

# Music and sounds are made by the program itself.
file(GLOB sound CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/ui/sound/*.h ${CMAKE_SOURCE_DIR}/ui/sound/*.cpp)
add_library(ui_sound STATIC ${sound})
target_include_directories(ui_sound PUBLIC ${CMAKE_SOURCE_DIR}/ui/sound)
target_link_libraries(ui_sound PUBLIC engine_api Qt6::Multimedia)
target_link_libraries(sounds PRIVATE ui_sound)

set_source_files_properties(ui/kit/Theme.qml PROPERTIES QT_QML_SINGLETON_TYPE TRUE)
add_ui(kit kit)
add_ui(framework Quindrel)
# D-Bus by its file: its definitions would go into the precompiled header, which the other modules share.
target_link_libraries(ui_framework PUBLIC ui_art ui_sound PRIVATE $<TARGET_FILE:Qt6::DBus>)
target_precompile_headers(ui_framework PRIVATE
    <QQuickItem> <QAbstractListModel> <algorithm> <any> <coroutine> <memory> <ranges> <vector>)

# Every folder of ui/season and ui/meta is a module: Lineup holds what templates import as Quindrel.Lineup.
file(GLOB folders CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR}/ui ${CMAKE_SOURCE_DIR}/ui/season/* ${CMAKE_SOURCE_DIR}/ui/meta/*)
foreach(folder ${folders})
    get_filename_component(name ${folder} NAME)
    add_ui(${folder} Quindrel.${name} Quindrel)
endforeach()

# So is every sport's: its match and whatever it alone has, on what all matches, squads and markets share.
file(GLOB folders CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR}/ui ${CMAKE_SOURCE_DIR}/ui/sports/*)
foreach(folder ${folders})
    get_filename_component(name ${folder} NAME)
    add_ui(${folder} Quindrel.${name} Quindrel Quindrel.Game Quindrel.Lineup Quindrel.Market)
    target_link_libraries(ui_${name} PUBLIC ui_Game ui_Lineup ui_Market)
endforeach()

file(GLOB app CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/app/*.h ${CMAKE_SOURCE_DIR}/app/*.cpp)
qt_add_executable(quindrel ${app})
target_link_libraries(quindrel PRIVATE engine ${UI_LIBRARIES})
# Our modules are linked above, Qt's are libraries that it finds when the game runs: nothing is left to look for.
set_target_properties(quindrel PROPERTIES QT_QML_MODULE_NO_IMPORT_SCAN TRUE)
target_compile_definitions(quindrel PRIVATE VERSION="${PROJECT_VERSION}")
